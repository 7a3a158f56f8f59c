// Uses nothing but Node: it runs before anything is installed.
import { spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, statSync, utimesSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

export const root = dirname(dirname(fileURLToPath(import.meta.url)));

const [major, minor] = process.versions.node.split(".").map(Number);
if (major < 20 || (major === 20 && minor < 19) || major === 21) {
  console.error(
    `This needs Node 20.19, or 22 or newer; here is ${process.version}. Get one from https://nodejs.org.`,
  );
  process.exit(1);
}
// The first releases of Node 22 load some of the packages that the checks use only when told to.
if (!process.features.require_module) {
  process.env.NODE_OPTIONS = `${process.env.NODE_OPTIONS ?? ""} --experimental-require-module`;
}

function run(command, args, options = {}) {
  const done = spawnSync(command, args, { cwd: root, stdio: "inherit", ...options });
  return done.status === 0;
}

/** Installs the packages when the lock file has changed since the last time. */
export function installPackages() {
  const lock = createHash("sha256")
    .update(readFileSync(join(root, "package-lock.json")))
    .digest("hex");
  const mark = join(root, "node_modules", ".installed");
  if (existsSync(mark) && readFileSync(mark, "utf8") === lock) return;
  console.log("Installing packages …");
  if (!run("npm", ["ci", "--no-audit", "--no-fund", "--loglevel=error"])) {
    console.error("The packages could not be installed. Is the npm registry reachable?");
    process.exit(1);
  }
  writeFileSync(mark, lock);
}

const sourceFolders = ["src", "marketplaces", "platform", "shell", "backend", "scripts"];
const sourceFiles = ["package-lock.json", "vite.config.ts"];

function newestIn(path) {
  const found = statSync(path);
  if (!found.isDirectory()) return found.mtimeMs;
  return readdirSync(path).reduce(
    (newest, name) => Math.max(newest, newestIn(join(path, name))),
    found.mtimeMs,
  );
}

/** Builds the app and the server into dist/ when a source is newer than the last build. */
export async function build() {
  const mark = join(root, "dist", ".built");
  const newest = Math.max(...[...sourceFolders, ...sourceFiles].map((path) => newestIn(join(root, path))));
  if (existsSync(mark) && statSync(mark).mtimeMs > newest) return;
  console.log("Building …");
  const started = new Date();
  const vite = await import("vite");
  const config = { configFile: join(root, "vite.config.ts"), logLevel: "warn" };
  await Promise.all([vite.build(config), vite.build({ ...config, mode: "server" })]);
  await vite.build({ ...config, mode: "gallery" });
  writeFileSync(mark, "");
  // What changed during the build is built next time.
  utimesSync(mark, started, started);
}

function onPath(names) {
  for (const name of names) {
    const found = spawnSync("which", [name], { encoding: "utf8" });
    if (found.status === 0) return found.stdout.trim();
  }
}

/** The path of a Chromium, installed where that is possible; undefined, with a word on what to do, where not. */
export function findChromium() {
  const names = [
    "chromium",
    "chromium-browser",
    "google-chrome",
    "google-chrome-stable",
    "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
  ];
  const { CHROMIUM } = process.env;
  const found = onPath(CHROMIUM ? [CHROMIUM] : names);
  if (found) return found;
  if (CHROMIUM) {
    console.error(`CHROMIUM names "${CHROMIUM}", and no program is there.`);
    return undefined;
  }
  if (process.getuid?.() === 0 && onPath(["apt-get"])) {
    console.log("Installing Chromium …");
    const quiet = { stdio: "ignore", env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" } };
    run("apt-get", ["update"], quiet);
    run("apt-get", ["install", "-y", "--no-install-recommends", "chromium"], quiet);
  }
  const installed = onPath(names);
  if (!installed) {
    console.error(
      "The end-to-end tests need Chromium. Install it (on Debian: apt-get install chromium), or name an " +
        "installed one: CHROMIUM=/path/to/chromium npm test",
    );
  }
  return installed;
}
