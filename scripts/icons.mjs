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
  const glyphs = [...new Set(Object.values(icons).map((drawing) => drawing.split(" ")[0]))].sort();
  const content = Object.fromEntries(glyphs.map((glyph) => [glyph, pathOf(glyph)]));
  writeFileSync(`${out}${family}.json`, `${JSON.stringify(content, null, 2)}\n`);
}
