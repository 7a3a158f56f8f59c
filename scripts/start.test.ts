// @vitest-environment node
import { spawnSync } from "node:child_process";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { expect, test } from "vitest";

// Each row holds the case, its additions to the environment, the options for the script and the
// message expected on stderr. Stdout must stay empty, since installing and building announce
// themselves there.
test.each([
  ["a port that is taken", {}, [], /^Port \d+ is taken\..* PORT=\d+ npm start$/],
  ["a taken port in the quick loop", {}, ["--dev"], /^Port \d+ is taken\..* PORT=\d+ npm run dev$/],
  ["a port that is none", { PORT: "http" }, [], /^PORT must be a number.* PORT=\d+ npm start$/],
  ["a back end without a protocol", { BACKEND: "localhost:4000" }, [], /^BACKEND must begin with http:/],
  [
    "a back end behind https",
    { BACKEND: "https://back.example" },
    [],
    /^BACKEND must begin with http:.* http:\/\/\S+, not/,
  ],
  [
    "a back end under a path",
    { BACKEND: "http://127.0.0.1:4000/api" },
    [],
    /^BACKEND must be .* without a path/,
  ],
])("says what to do about %s, before anything is built", async (_, env, options, message) => {
  // Port 0 lets the system choose a free port, which then stays taken while the script runs. The
  // row's own environment is spread last, so it can replace this PORT. The rows about BACKEND stop
  // before the port is tried.
  const taken = createServer();
  await new Promise<void>((resolve) => taken.listen(0, "127.0.0.1", resolve));
  const PORT = String((taken.address() as AddressInfo).port);
  const { status, stdout, stderr } = spawnSync(process.execPath, ["scripts/start.mjs", ...options], {
    env: { ...process.env, BACKEND: "", PORT, ...env },
    encoding: "utf8",
    timeout: 20_000,
  });
  taken.close();
  expect([status, stdout, stderr.trim()]).toEqual([1, "", expect.stringMatching(message)]);
});
