/**
 * Fetches the drawings that the tables in src/theme name: the path data of each family of icons.json and
 * of each tab of tabs.json in a file of its own, and a loader for each picture of images.json.
 * Run it after a change there: node scripts/icons.mjs
 */
import { spawnSync } from "node:child_process";
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

const at = (path) => fileURLToPath(new URL(`../${path}`, import.meta.url));
const table = (name) => JSON.parse(readFileSync(at(`src/theme/${name}.json`), "utf8"));
const glyphOf = (drawing) => drawing.split(" ")[0];

function pathOf(glyph) {
  const weight = /-(bold|fill|light|thin)$/.exec(glyph)?.[1] ?? "regular";
  const file = at(`node_modules/@phosphor-icons/core/assets/${weight}/${glyph}.svg`);
  if (!existsSync(file)) {
    console.error(`There is no drawing "${glyph}". All of them: https://phosphoricons.com`);
    process.exit(1);
  }
  const svg = readFileSync(file, "utf8");
  return [...svg.matchAll(/ d="([^"]+)"/g)].map((match) => match[1]).join("");
}

/** The path data of each family. Nothing is written before all of it is found. */
const families = new Map();

function add(family, glyphs) {
  families.set(
    family,
    Object.fromEntries([...new Set(glyphs)].sort().map((glyph) => [glyph, pathOf(glyph)])),
  );
}

for (const [family, icons] of Object.entries(table("icons"))) {
  const drawn = Object.values(icons).map(glyphOf);
  add(
    family,
    drawn.filter((glyph) => !glyph.startsWith("=")),
  );
}
const tabs = Object.values(table("tabs")).flatMap((icons) => Object.values(icons));
for (const glyph of new Set(tabs.map((drawing) => glyphOf(drawing).replace(/-fill$/, "")))) {
  add(`tabs/${glyph}`, [glyph, `${glyph}-fill`]);
}

const out = at("src/theme/glyphs/");
rmSync(out, { recursive: true, force: true });
mkdirSync(`${out}tabs`, { recursive: true });
for (const [family, content] of families) {
  writeFileSync(`${out}${family}.json`, JSON.stringify(content));
}

const loaders = (names, addressOf) =>
  names.map((name) => `  "${name}": () => import("${addressOf(name)}"),\n`).join("");
const module = (name, content) =>
  `/** Written by scripts/icons.mjs. */\nexport const ${name} = {\n${content}};\n`;

writeFileSync(
  `${out}index.ts`,
  module(
    "glyphs",
    // The bars' icons are part of the app's first download.
    loaders(
      [...families.keys()].filter((family) => family !== "bars"),
      (family) => `./${family}.json`,
    ),
  ),
);
const pictures = [...new Set(Object.values(table("images")).map(glyphOf))].sort();
writeFileSync(
  at("src/theme/art/emoji.ts"),
  module(
    "emoji",
    loaders(pictures, (name) => `@lobehub/fluent-emoji-3d/assets/${name}.webp`),
  ),
);
spawnSync(at("node_modules/.bin/biome"), ["format", "--write", at("src/theme")], { stdio: "inherit" });
