// Fills a bag with groceries and films it in Chromium:  node backend/media/market.mjs
import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { makeFilms } from "./film.mjs";

const assets = join(
  dirname(createRequire(import.meta.url).resolve("@lobehub/fluent-emoji-3d/package.json")),
  "assets",
);
const emoji = (code) =>
  `data:image/webp;base64,${readFileSync(join(assets, `${code}.webp`)).toString("base64")}`;

const bag = "1f6cd-fe0f";
const groceries = ["1f951", "1f34b", "1f95b", "1f35e", "1f353", "1f95a", "1f955", "1f9c0"];

/** Runs in the page. Every frame follows from its time alone. */
async function record(sources) {
  // Each grocery has 1.1 seconds. With eight of them the film lasts nine such turns, 9.9 seconds,
  // and the last turn is left for the bag to settle.
  const [width, height, pace] = [640, 360, 1.1];
  // The bag has to come first in the sources, as the call at the end lists it.
  const [bag, ...groceries] = await window.loadPictures(sources);
  const context = window.newContext(width, height);
  const put = (image, x, y, size, turn) => {
    context.save();
    context.translate(x, y);
    context.rotate(turn);
    context.drawImage(image, -size / 2, -size / 2, size, size);
    context.restore();
  };
  const draw = (time) => {
    const ground = context.createLinearGradient(0, 0, 0, height);
    ground.addColorStop(0, "#DDF1E4");
    ground.addColorStop(1, "#A9D8BC");
    context.fillStyle = ground;
    context.fillRect(0, 0, width, height);
    // Each flies in its turn, and the bag feels it land.
    groceries.forEach((image, index) => {
      // From 0 to 1 within a grocery's own turn: the third flies from 2.2 to 3.3 seconds. Only one
      // is in the air at a time.
      const way = (time - index * pace) / pace;
      if (way < 0 || way >= 1) return;
      const x = -60 + way * 510;
      // The arc starts at 250, climbs to 60 and ends near 169, so the grocery comes down on the
      // bag from above while it shrinks from 110 to about 60.
      const y = 250 - Math.sin(way * Math.PI * 0.86) * 190;
      put(image, x, y, 110 * (1 - 0.45 * way ** 4), way * 5);
    });
    const landed = (time % pace) / pace;
    // Landings fall on multiples of the pace, so the push jumps to 1 there and fades: about 0.5
    // after a tenth of a turn. Before the first landing it is 0.
    const push = time > pace && time < (groceries.length + 1) * pace ? Math.exp(-landed * 7) : 0;
    // The bag is drawn last, to hide the grocery that drops into it.
    put(bag, 470, 225 + push * 10, 210 * (1 + push * 0.05), Math.sin(landed * 22) * push * 0.09);
  };
  return window.capture(context, draw, (groceries.length + 1) * pace);
}

const file = join(dirname(fileURLToPath(import.meta.url)), "market.mp4");
await makeFilms({ [file]: [bag, ...groceries].map(emoji) }, record);
