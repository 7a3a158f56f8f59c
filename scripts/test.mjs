/*
 * Runs the project's checks and ends with one count and an exit code. Packages and a Chromium come
 * first; then the build, type checks, lint, unit tests and phone bundles run side by side. The
 * end-to-end tests follow alone, and only if the build succeeded. Each step yields a result with
 * its name, output and failure, from which the totals are made.
 */
import { spawn } from "node:child_process";
import { join } from "node:path";
import { build, findChromium, installPackages, root } from "./setup.mjs";

installPackages();
const chromium = findChromium();
if (!chromium) process.exit(1);

const bin = (name) => join(root, "node_modules", ".bin", name);

/** Runs one check and keeps its output, so that checks side by side stay legible. */
function check(name, command, args, env = {}) {
  const started = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, args, { cwd: root, env: { ...process.env, ...env } });
    let output = "";
    const keep = (part) => {
      output += part;
    };
    child.stdout.on("data", keep);
    child.stderr.on("data", keep);
    // Waits for "close" rather than "exit", because output may still arrive after the process has
    // ended. A failing check resolves too, so the others run to their end.
    child.on("close", (code) => {
      const seconds = ((Date.now() - started) / 1000).toFixed(0);
      console.log(`${code === 0 ? "✓" : "✗"} ${name} (${seconds} s)`);
      if (code !== 0) console.log(output.replace(/^/gm, "    "));
      resolve({ name, output, failed: code !== 0 });
    });
  });
}

/**
 * A failed build becomes a result instead of a rejection, which would end Promise.all early. It
 * has to stay first in the list, where results[0] decides on the end-to-end tests.
 */
const built = build().then(
  () => ({ name: "build", output: "", failed: false }),
  (error) => {
    console.log(`✗ build\n    ${error.stack}`);
    return { name: "build", output: "", failed: true };
  },
);
/**
 * Android is bundled only after iOS has succeeded; otherwise the failed iOS result stands for
 * both.
 */
const phones = (platform) => check(`bundle for ${platform}`, "node", ["scripts/bundle.mjs", platform]);
const results = await Promise.all([
  built,
  check("types of the app", bin("tsc"), ["-p", "tsconfig.json"]),
  check("types of the shell, the back end and the tests", bin("tsc"), ["-p", "shell/tsconfig.json"]),
  check("lint and format", bin("biome"), ["check", "--error-on-warnings"]),
  check("unit and component tests", bin("vitest"), ["run", "--pool=vmThreads"], { NO_COLOR: "1" }),
  phones("ios").then((ios) => (ios.failed ? ios : phones("android"))),
]);
// The machine is quiet now: the end-to-end tests measure what a person would wait for.
if (!results[0].failed) {
  const env = { CHROMIUM: chromium, NO_COLOR: "1" };
  results.push(
    await check("end-to-end tests", bin("vitest"), ["run", "--config", "e2e/vitest.config.ts"], env),
  );
}

let passed = 0;
let failed = 0;
for (const { output, failed: broken } of results) {
  // "Tests  1 failed | 12 passed (13)" adds 12 and 1. A check without such a line, like lint,
  // counts as one, passed or failed by its exit code.
  const tests = /^\s*Tests\s+(.*)$/m.exec(output)?.[1] ?? "";
  const count = (word) => Number(new RegExp(`(\\d+) ${word}`).exec(tests)?.[1] ?? 0);
  passed += count("passed") + (tests || broken ? 0 : 1);
  failed += count("failed") || (broken ? 1 : 0);
}
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
