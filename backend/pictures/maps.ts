/*
 * Draws the map tile around a position as one SVG string. drawTown is handed a pen whose two
 * functions append paths to a shared list, so shapes drawn later cover earlier ones, and the pin
 * follows after them all.
 */
import type { Position } from "../geography";
import { drawTown, type Pen, tileSize } from "../geography/town";
import { type Point, worldOf } from "../geography/world";

const zoom = 16;
/**
 * One decimal is enough for drawing and keeps the paths short: 12.345 becomes 12.3.
 */
const round = (value: number) => Math.round(value * 10) / 10;
const pathOf = (points: readonly Point[]) =>
  points.map(([x, y], index) => `${index ? "L" : "M"}${round(x)} ${round(y)}`).join("");

/** The surroundings of a position, with a pin on it. */
export function drawMap(position: Position): string {
  const parts: string[] = [];
  const pen: Pen = {
    fill: (corners, colour) => parts.push(`<path d="${pathOf(corners)}Z" fill="${colour}"/>`),
    line: (points, colour, width) =>
      parts.push(
        `<path d="${pathOf(points)}" fill="none" stroke="${colour}" stroke-width="${round(width)}" stroke-linejoin="round"/>`,
      ),
  };
  const [across, down] = worldOf(position);
  // Counted in tiles, 2 ** 16 = 65536 to the world. Half a tile is taken off so that the position
  // falls in the middle: an across of 0.5 gives 32767.5.
  drawTown(pen, { x: across * 2 ** zoom - 0.5, y: down * 2 ** zoom - 0.5, zoom });
  // The path starts at its tip, which is moved to 128, 128. The head's middle lies 22 * 1.9, about
  // 42, higher, hence the dot at 86.
  const pin =
    '<path transform="translate(128 128) scale(1.9)" d="M0 0C-6-9-12-15-12-22a12 12 0 0 1 24 0c0 7-6 13-12 22z" fill="#e0344b" stroke="#fff"/>' +
    '<circle cx="128" cy="86" r="8.5" fill="#fff"/>';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${tileSize}" height="${tileSize}" viewBox="0 0 ${tileSize} ${tileSize}">${parts.join("")}${pin}</svg>`;
}
