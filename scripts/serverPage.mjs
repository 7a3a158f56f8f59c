/**
 * Writes dist/server.md: every call of the server that the app makes, with what goes out and what comes back.
 * The services need the app around them, which only the tests have; so a test writes the page.
 */
import { spawnSync } from "node:child_process";
import { mkdirSync } from "node:fs";
import { join } from "node:path";
import { installPackages, root } from "./setup.mjs";

installPackages();
const page = join(root, "dist", "server.md");
mkdirSync(join(root, "dist"), { recursive: true });
const { status, stdout } = spawnSync(
  join(root, "node_modules", ".bin", "vitest"),
  ["run", "--pool=vmThreads", "scripts/serverPage"],
  { cwd: root, encoding: "utf8", env: { ...process.env, SERVER_PAGE: page } },
);
console.log(status === 0 ? `Written: ${page}` : stdout);
process.exit(status ?? 1);
