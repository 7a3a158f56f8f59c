// @vitest-environment node
import { spawnSync } from "node:child_process";
import { expect, test } from "vitest";

// Never called: it names what is tested, so that `vitest --changed` runs this test for whoever changes any of it.
void (() => import("../shell/main"));

test("the first script doesn't grow: see 'What comes when' in docs/architecture.md", () => {
  const { stdout, stderr } = spawnSync(process.execPath, ["scripts/firstScript.mjs"], {
    env: { ...process.env, NODE_ENV: "production" },
    encoding: "utf8",
  });
  expect(stderr).toBe("");
  const size = Number(stdout);
  expect(size).toBeGreaterThan(200);
  expect(size).toBeLessThanOrEqual(335);
});
