import { readdirSync, readFileSync } from "node:fs";
import { dirname, join, relative, resolve } from "node:path";
import { expect, test } from "vitest";

const root = resolve(import.meta.dirname, "../..");

/** From the ground up. Every other folder is a feature, and stands between the last two. */
const floors = [
  ["platform", "src/store", "src/utils"],
  [
    "src/analytics",
    "src/api",
    "src/basket",
    "src/device",
    "src/i18n",
    "src/links",
    "src/marketplace",
    "src/snackbar",
    "src/theme",
  ],
  ["src/kit", "src/navigation"],
  [],
  ["src/app"],
];
const FEATURES = 3;

function floorOf(file: string): number {
  if (/^marketplaces\/\w+\/theme\//.test(file)) return 1;
  const floor = floors.findIndex((folders) => folders.some((folder) => `${file}/`.startsWith(`${folder}/`)));
  if (floor >= 0) return floor;
  // Calls of the server and requests to the store, without anything around them: every floor may make them.
  return /(Service|Client|Actions)$/.test(file) ? 1 : FEATURES;
}

const imported = /^(?:import|export) (?!type )[^;]*?from "(\.[^"]+)"|import\("(\.[^"]+)"\)/gm;

test("every module uses its own floor and those below", () => {
  const climbing: string[] = [];
  for (const folder of ["platform", "src", "marketplaces"]) {
    for (const name of readdirSync(join(root, folder), { recursive: true, encoding: "utf8" })) {
      if (!/\.tsx?$/.test(name) || /\.(test|gallery)\./.test(name)) continue;
      const path = join(root, folder, name);
      const file = relative(root, path);
      for (const [, from, loaded] of readFileSync(path, "utf8").matchAll(imported)) {
        const target = relative(root, resolve(dirname(path), from ?? loaded ?? ""));
        if (floorOf(target) > floorOf(file)) climbing.push(`${file} uses ${target}`);
      }
    }
  }
  expect(climbing).toEqual([]);
});
