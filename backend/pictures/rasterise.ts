import sharp from "sharp";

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

/** A drawing without words, as WebP: while a page scrolls, browsers would draw it anew again and again. */
export async function rasterise(drawing: string): Promise<Buffer> {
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
