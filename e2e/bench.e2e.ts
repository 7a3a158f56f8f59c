/*
 * Runs the bench script in a Node process of its own, with its quick option, and holds the figures
 * it prints against upper limits for how many components are drawn.
 */
import { execFile } from "node:child_process";
import { fileURLToPath } from "node:url";
import { promisify } from "node:util";
import { expect, test } from "vitest";

const script = fileURLToPath(new URL("../scripts/bench.mjs", import.meta.url));

test("npm run bench takes all its figures, and a change draws little more than what it changes", async () => {
  const { stdout } = await promisify(execFile)(process.execPath, [script, "--quick"]);
  // Only the last line has to be JSON, whatever is printed above it. Without the trim, a closing
  // line break would leave an empty last line, which can't be parsed.
  const figures: Record<string, number> = JSON.parse(stdout.trim().split("\n").at(-1) ?? "");
  // Put as a negation so that a text in place of a number is listed too.
  expect(Object.entries(figures).filter(([, figure]) => !(figure > 0))).toEqual([]);
  // Usually 90, 130 and 20. Where all of the home is drawn again, the first two are above 190 and 700.
  expect(figures["components drawn when the tab changes"]).toBeLessThan(140);
  expect(figures["components drawn when a product goes into the cart"]).toBeLessThan(250);
  expect(figures["components drawn when one line of the cart changes"]).toBeLessThan(30);
}, 180_000);
