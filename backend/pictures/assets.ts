import { existsSync, readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

const { resolve } = createRequire(import.meta.url);
const folderOf = (name: string) => dirname(resolve(`${name}/package.json`));
const emojiFolder = join(folderOf("@lobehub/fluent-emoji-3d"), "assets");

/** A few hundred pictures are in use; a stranger's guesses can't make more of them stay. */
const mostKept = 800;
const kept = new Map<string, Buffer>();

/** The 3D picture of a symbol (WebP, 256 by 256), by its code points. */
export function emojiPicture(code: string): Buffer | undefined {
  const known = kept.get(code);
  if (known) return known;
  if (!/^[0-9a-f]{2,5}(-[0-9a-f]{2,5}){0,9}$/.test(code)) return undefined;
  // Some files carry the mark that asks for a coloured picture, some don't.
  const name = [code, `${code}-fe0f`, code.replace(/-fe0f$/, "")].find((one) =>
    existsSync(join(emojiFolder, `${one}.webp`)),
  );
  if (!name) return undefined;
  const picture = readFileSync(join(emojiFolder, `${name}.webp`));
  if (kept.size < mostKept) kept.set(code, picture);
  return picture;
}

/** The code may run from here or from the built server; the videos and fonts stay where they are. */
export function mediaFolder(): string {
  let folder = dirname(fileURLToPath(import.meta.url));
  while (!existsSync(join(folder, "backend/media")) && folder !== dirname(folder)) folder = dirname(folder);
  return join(folder, "backend/media");
}
