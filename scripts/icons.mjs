/**
 * Writes the path data of exactly the glyphs that src/theme/icons.json names, one file per family.
 * Run it after a change there: node scripts/icons.mjs
 */
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

const theme = fileURLToPath(new URL("../src/theme/", import.meta.url));
const assets = fileURLToPath(new URL("../node_modules/@phosphor-icons/core/assets/", import.meta.url));
const table = JSON.parse(readFileSync(`${theme}icons.json`, "utf8"));

function pathOf(glyph) {
  const weight = /-(bold|fill|light|thin)$/.exec(glyph)?.[1] ?? "regular";
  const svg = readFileSync(`${assets}${weight}/${glyph}.svg`, "utf8");
  const paths = [...svg.matchAll(/ d="([^"]+)"/g)].map((match) => match[1]);
  return paths.join("");
}

const out = `${theme}glyphs/`;
mkdirSync(out, { recursive: true });
for (const file of readdirSync(out)) rmSync(out + file);
for (const [family, icons] of Object.entries(table)) {
  const drawings = Object.values(icons).map((drawing) => drawing.split(" ")[0]);
  const glyphs = [...new Set(drawings)].filter((glyph) => !glyph.startsWith("=")).sort();
  const content = Object.fromEntries(glyphs.map((glyph) => [glyph, pathOf(glyph)]));
  writeFileSync(`${out}${family}.json`, `${JSON.stringify(content, null, 2)}\n`);
}

const images = JSON.parse(readFileSync(`${theme}images.json`, "utf8"));
const pictures = [...new Set(Object.values(images).map((drawing) => drawing.split(" ")[0]))].sort();
const loaders = pictures.map(
  (name) => `  "${name}": () => import("@lobehub/fluent-emoji-3d/assets/${name}.webp"),\n`,
);
writeFileSync(
  `${theme}art/emoji.ts`,
  `/** Written by scripts/icons.mjs from images.json. */\nexport const emoji = {\n${loaders.join("")}};\n`,
);
