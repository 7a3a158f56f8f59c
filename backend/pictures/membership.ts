import { asset, fixed, layer } from "./bodymovin";
import { drawing, drawLine } from "./draw";

const purple = "#6A3AB2";

/** The membership's name, to stand within a line of text. */
export const drawMembershipLogo = () =>
  drawing(
    408,
    120,
    drawLine({ text: "zarn one", x: 204, y: 90, size: 90, weight: 800, colour: purple, centred: true }),
    "en",
  );

const frames = 60;
const side = 50;

/** An arrow that beckons to the end of the line. */
export function arrowAnimation(language: string): string {
  const forth = language === "ar" ? -1 : 1;
  const picture =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}">` +
    `<path d="M${25 - 5 * forth} 13L${25 + 7 * forth} 25L${25 - 5 * forth} 37" fill="none" stroke="${purple}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/></svg>`;
  const at = (time: number, x: number) => ({
    t: time,
    s: [x, 25, 0],
    i: { x: [0.5], y: [1] },
    o: { x: [0.5], y: [0] },
  });
  const transform = {
    o: fixed(100),
    r: fixed(0),
    p: { a: 1, k: [at(0, 25 - 4 * forth), at(frames / 2, 25 + 4 * forth), at(frames, 25 - 4 * forth)] },
    a: fixed([25, 25, 0]),
    s: fixed([100, 100, 100]),
  };
  return JSON.stringify({
    v: "5.7.4",
    fr: 30,
    ip: 0,
    op: frames,
    w: side,
    h: side,
    nm: "arrow",
    ddd: 0,
    assets: [asset("arrow", side, side, "image/svg+xml", Buffer.from(picture).toString("base64"))],
    layers: [layer("arrow", 1, frames, transform)],
  });
}
