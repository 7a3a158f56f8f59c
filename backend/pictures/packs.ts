/*
 * Draws packaged goods as a piece of SVG: a body and lid in the shape of the pack, coloured by
 * maker, with the product's symbol on a white label. Shapes are described on a square of 100 and
 * brought to their place and size by one transform. The result is no complete picture: it belongs
 * inside a document, which has to supply the gradient named "shadow" when a shadow is wanted.
 */
import { chance } from "../catalog/chance";
import type { Pack } from "../catalog/products";
import { drawSymbol } from "./draw";

interface Shape {
  /** The part in the maker's colour, on a square of 100. */
  body: string;
  /** Lid, cap or seam. */
  top: string;
  /**
   * Left out where the lid shares the maker's colour, as with bag, bottle, box and carton.
   */
  topColour?: string;
  /** Middle and width of the label. */
  label: [x: number, y: number, size: number];
}

/**
 * Typed by Pack, so a new kind of pack doesn't compile until it has a shape. A label has to fit
 * its body: the bag's, 48 wide around 50, spans 26 to 74.
 */
const shapes: Record<Pack, Shape> = {
  bag: {
    body: "M21 8h58l-2 9q6 33 0 66l2 10H21l2-10q-6-33 0-66z",
    top: "M21 8h58l-2 9H23zM23 84h54l2 9H21z",
    label: [50, 51, 48],
  },
  bottle: {
    body: "M41 16h18v5q0 6 7 10 8 5 8 14v42q0 9-9 9H35q-9 0-9-9V45q0-9 8-14 7-4 7-10z",
    top: "M41 4h18q2 0 2 2v9q0 2-2 2H41q-2 0-2-2V6q0-2 2-2z",
    label: [50, 64, 42],
  },
  box: {
    body: "M20 12h60q3 0 3 3v77q0 3-3 3H20q-3 0-3-3V15q0-3 3-3z",
    top: "M20 12h60q3 0 3 3v6H17v-6q0-3 3-3z",
    label: [50, 57, 54],
  },
  carton: {
    body: "M34 14h32l10 19v59q0 4-4 4H28q-4 0-4-4V33z",
    top: "M34 5h32q2 0 2 2v8l9 18H23l9-18V7q0-2 2-2z",
    label: [50, 64, 46],
  },
  flask: {
    body: "M43 24h14v8h11q13 0 13 13v37q0 13-13 13H32q-13 0-13-13V45q0-13 13-13h11z",
    top: "M41 5h18q3 0 3 3v14q0 3-3 3H41q-3 0-3-3V8q0-3 3-3z",
    topColour: "#D9A441",
    label: [50, 64, 42],
  },
  jar: {
    body: "M30 22h40q12 5 12 16v44q0 13-13 13H31q-13 0-13-13V38q0-11 12-16z",
    top: "M28 9h44q4 0 4 4v8q0 4-4 4H28q-4 0-4-4v-8q0-4 4-4z",
    topColour: "#E9EBF2",
    label: [50, 60, 50],
  },
  tin: {
    body: "M16 25q0-9 34-9t34 9v55q0 10-34 10T16 80z",
    top: "M16 25q0-9 34-9t34 9-34 9-34-9z",
    topColour: "#E1E4EC",
    label: [50, 61, 48],
  },
};

/**
 * Picked by position, so adding, removing or reordering colours changes which maker gets which.
 */
const colours = ["#3D6FE0", "#2E9E6B", "#E4574F", "#7A5BD6", "#F0A32F", "#20A3B5", "#D9578F"];

/** Light falls from the start of the pack and leaves its far edge in the shade. */
const volume =
  '<linearGradient id="volume"><stop offset="0" stop-color="#fff" stop-opacity=".1"/>' +
  '<stop offset=".2" stop-color="#fff" stop-opacity=".5"/><stop offset=".5" stop-color="#fff" stop-opacity="0"/>' +
  '<stop offset="1" stop-color="#101530" stop-opacity=".34"/></linearGradient>';

/**
 * x and y are the middle of the pack, and size is the side its square of 100 is scaled to.
 */
interface Placed {
  x: number;
  y: number;
  size: number;
  tilt?: number;
  shadow?: boolean;
}

/** Goods that come in a pack: its label shows what is in it. */
export function drawPack(
  pack: Pack,
  icon: string,
  maker: string,
  { x, y, size, tilt = 0, shadow = true }: Placed,
): string {
  const { body, top, topColour, label } = shapes[pack];
  const [labelX, labelY, labelSize] = label;
  // The key holds the maker alone, not the product or the pack. A chance of 0.5 gives 0.5 * 7 =
  // 3.5, so index 3, "#7A5BD6".
  const colour = colours[Math.floor(chance(`${maker}:pack`) * colours.length)] ?? "#3D6FE0";
  // A rect is placed by its corner but the label is given by its middle, so half its size is taken
  // off.
  const corner = labelSize / 2;
  // The shadow stays outside the group so that it lies level under a tilted pack. Transforms apply
  // from the last to the first: scale, move, then turn around the middle. With x 240 and size 300
  // the square starts at 90 and is scaled by 3, so its middle, 50, lands on 240.
  return (
    volume +
    (shadow
      ? `<ellipse cx="${x}" cy="${y + size * 0.47}" rx="${size * 0.36}" ry="${size * 0.06}" fill="url(#shadow)"/>`
      : "") +
    `<g transform="rotate(${tilt} ${x} ${y}) translate(${x - size / 2} ${y - size / 2}) scale(${size / 100})">` +
    `<path d="${body}" fill="${colour}"/><path d="${body}" fill="url(#volume)"/>` +
    `<path d="${top}" fill="${topColour ?? colour}"/><path d="${top}" fill="url(#volume)"/>` +
    `<rect x="${labelX - corner}" y="${labelY - corner}" width="${labelSize}" height="${labelSize}" rx="${labelSize * 0.28}" fill="#fff" opacity=".94"/>` +
    `${drawSymbol({ icon, x: labelX, y: labelY, size: labelSize, shadow: false })}</g>`
  );
}
