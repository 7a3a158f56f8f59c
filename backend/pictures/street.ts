import { iconOf } from "../catalog/symbols";
import { emojiPicture } from "./assets";
import { asset, fixed, layer } from "./bodymovin";

/** What the app shows at once, and how far the street goes on until it begins again. */
const [width, height] = [744, 560];
const length = 1488;
/** A frame for each unit of the way, so that a pull by hand is as smooth as the walk. */
const frames = length + 1;

/** Where the houses stand, and the wheels. */
const pavement = 450;
const road = 515;

/** From left to right: what it is, where its middle stands, how wide it is and on what. */
const things: [symbol: string, x: number, size: number, foot: number][] = [
  ["☁️", 150, 110, 130],
  ["☁️", 620, 80, 90],
  ["🎈", 480, 90, 200],
  ["☁️", 1060, 120, 150],
  ["🎈", 1340, 70, 150],
  ["🎡", 590, 250, pavement],
  ["🌴", 330, 190, pavement],
  ["🏬", 170, 270, pavement],
  ["🌳", 755, 150, pavement],
  ["🏪", 905, 230, pavement],
  ["🌴", 1065, 200, pavement],
  ["🕌", 1225, 250, pavement],
  ["🌴", 1400, 170, pavement],
  ["🛍️", 440, 170, pavement + 30],
  ["🎁", 330, 80, pavement + 25],
  ["🪴", 1020, 70, pavement + 15],
  ["🚚", 700, 150, road],
  ["🛵", 1130, 115, road],
  ["🚗", 60, 125, road],
];

const hills = (y: number, reach: number, colour: string, period: number) =>
  `<path fill="${colour}" d="M0 ${y}${Array.from({ length: length / period + 2 }, () => `q${period / 4} ${-reach} ${period / 2} 0t${period / 2} 0`).join("")}V${height}H0Z"/>`;

function ground(): string {
  const wide = length + width;
  const lane = Array.from({ length: wide / 62 }, (_, index) => `M${index * 62} 532h30`).join("");
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${wide}" height="${height}" viewBox="0 0 ${wide} ${height}">` +
    `${hills(360, 60, "#FFE9A8", 744)}${hills(410, 26, "#FFDF85", 372)}` +
    `<path fill="#F7C948" d="M0 ${pavement - 8}H${wide}V${height}H0Z"/><path fill="#5B6070" d="M0 492H${wide}V${height}H0Z"/>` +
    `<path stroke="#FFE9A8" stroke-width="4" stroke-linecap="round" d="${lane}"/></svg>`
  );
}

const linear = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };

/** Passes by from right to left, once in the length of the document. */
const passing = (x: number, y: number, scale: number, anchor: number[]) => ({
  o: fixed(100),
  r: fixed(0),
  a: fixed([...anchor, 0]),
  s: fixed([scale, scale, 100]),
  p: {
    a: 1,
    k: [
      { t: 0, s: [x, y, 0], ...linear },
      { t: length, s: [x - length, y, 0] },
    ],
  },
});

let drawn: string | undefined;

/** A Bodymovin document of a shopping street without end, with its pictures inside. */
export function street(): string {
  drawn ??= JSON.stringify(draw());
  return drawn;
}

function draw() {
  const symbols = [...new Set(things.map(([symbol]) => symbol))];
  const sky = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><linearGradient id="s" x2="0" y2="1"><stop stop-color="#FFF1C2"/><stop offset="1" stop-color="#FFF9E6"/></linearGradient><rect width="${width}" height="${height}" fill="url(#s)"/></svg>`;
  const svg = (id: string, wide: number, drawing: string) =>
    asset(id, wide, height, "image/svg+xml", Buffer.from(drawing).toString("base64"));
  const placed = things.flatMap(([symbol, x, size, foot]) =>
    // The next round's first things are in sight before this one ends, and its last ones still are.
    [x - length, x, x + length]
      .filter((place) => place + size / 2 > 0 && place - size / 2 < length + width)
      .map((place) => ({ symbol, motion: passing(place, foot, size / 2.56, [128, 250]) })),
  );
  const layers = placed
    .reverse()
    .map(({ symbol, motion }, index) => layer(iconOf(symbol), index + 1, frames, motion));
  const still = {
    o: fixed(100),
    r: fixed(0),
    a: fixed([0, 0, 0]),
    p: fixed([0, 0, 0]),
    s: fixed([100, 100, 100]),
  };
  return {
    v: "5.7.4",
    fr: 60,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    nm: "street",
    ddd: 0,
    assets: [
      svg("sky", width, sky),
      svg("ground", length + width, ground()),
      ...symbols.map((symbol) => {
        const picture = emojiPicture(iconOf(symbol))?.toString("base64") ?? "";
        return asset(iconOf(symbol), 256, 256, "image/webp", picture);
      }),
    ],
    layers: [
      ...layers,
      layer("ground", layers.length + 1, frames, passing(0, 0, 100, [0, 0])),
      layer("sky", layers.length + 2, frames, still),
    ],
  };
}
