import { join } from "node:path";
import sharp from "sharp";
import { mediaFolder } from "./assets";

const mostKept = 600;
/** The symbols within drawings, in the format that the rasteriser reads. */
const symbols = new Map<string, Promise<string>>();

function toReadable(webp: string): Promise<string> {
  const known = symbols.get(webp);
  if (known) return known;
  const readable = sharp(Buffer.from(webp, "base64"))
    .png()
    .toBuffer()
    .then((picture) => picture.toString("base64"));
  if (symbols.size < mostKept) symbols.set(webp, readable);
  return readable;
}

let fonts: Promise<unknown> | undefined;

/**
 * A font that one text was drawn with is known to all drawings. The files are those of `@fontsource-variable`, unpacked
 * with fontTools, because the rasteriser reads no WOFF2.
 */
function readFonts(): Promise<unknown> {
  const files = ["figtree", "cairo-latin", "cairo-arabic"].map((name) =>
    join(mediaFolder(), "fonts", `${name}.ttf`),
  );
  return Promise.all(files.map((fontfile) => sharp({ text: { text: "a", fontfile } }).toBuffer()));
}

/** A drawing as WebP: browsers would draw it anew again and again while a page scrolls. */
export async function rasterise(drawing: string): Promise<Buffer> {
  fonts ??= readFonts();
  await fonts;
  const parts = drawing.split(/data:image\/webp;base64,([^"]+)/);
  const readable = await Promise.all(
    parts.map((part, index) =>
      index % 2 === 0 ? part : toReadable(part).then((png) => `data:image/png;base64,${png}`),
    ),
  );
  return sharp(Buffer.from(readable.join("")))
    .webp({ quality: 82, effort: 2 })
    .toBuffer();
}
