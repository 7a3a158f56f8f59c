import { spawnSync } from "node:child_process";
import { chromium } from "playwright-core";

/** Frames a second. */
const RATE = 30;

/** Films are drawn at twice the size that their scripts reckon with. */
function newContext(width, height) {
  const canvas = Object.assign(document.createElement("canvas"), { width: 2 * width, height: 2 * height });
  const context = canvas.getContext("2d");
  context.scale(2, 2);
  return context;
}

const loadPictures = (sources) =>
  Promise.all(
    sources.map(async (src) => {
      const image = new Image();
      image.src = src;
      await image.decode();
      return image;
    }),
  );

/** Takes what `draw` paints frame by frame, each from its time alone. */
async function capture({ canvas }, draw, seconds) {
  for (let frame = 0; frame < seconds * window.RATE; frame++) {
    draw(frame / window.RATE);
    await window.keepFrame(canvas.toDataURL().split(",")[1]);
  }
}

/**
 * Makes the film that `record` draws for each of `inputs`, by the file that it goes to. `record` runs in the page, has
 * the functions above there, and ends with `capture(context, draw, seconds)`. Needs ffmpeg.
 */
export async function makeFilms(inputs, record) {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium" });
  const page = await browser.newPage();
  const frames = [];
  await page.exposeFunction("keepFrame", (png) => frames.push(Buffer.from(png, "base64")));
  await page.addScriptTag({
    content: `Object.assign(window, { RATE: ${RATE}, newContext: ${newContext}, loadPictures: ${loadPictures}, capture: ${capture} })`,
  });
  const look = "-c:v libx264 -preset veryslow -tune animation -crf 29 -pix_fmt yuv420p -movflags +faststart";
  // Said outright: players take the colours of small films otherwise than those of large ones.
  const colours =
    "-vf scale=out_color_matrix=bt709 -colorspace bt709 -color_primaries bt709 -color_trc bt709 -color_range tv";
  const options = `-v error -y -f image2pipe -framerate ${RATE} -i - ${colours} ${look}`.split(" ");
  for (const [file, input] of Object.entries(inputs)) {
    frames.length = 0;
    await page.evaluate(record, input);
    const { status, error } = spawnSync("ffmpeg", [...options, file], {
      input: Buffer.concat(frames),
      stdio: ["pipe", "inherit", "inherit"],
    });
    if (status !== 0) throw error ?? new Error(`ffmpeg ended with ${status}`);
    console.log(file);
  }
  await browser.close();
}
