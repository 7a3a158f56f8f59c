/*
 * Paints one map tile onto a canvas in two passes: first the shapes of the town, then the names
 * over them. `drawTown` decides what is drawn and calls back with corners, colours and widths,
 * which are turned into canvas paths here. Names are written in English and Arabic, in a look
 * chosen by their kind.
 */
import { type Name, namesOn } from "../../../backend/geography/names";
import { drawTown, type Tile } from "../../../backend/geography/town";
import type { Point } from "../../../backend/geography/world";

const looks: Record<Name["kind"], { font: string; colour: string; lineHeight: number }> = {
  city: {
    font: "700 14px 'Proxima Nova', Cairo, sans-serif",
    colour: "#2f3340",
    lineHeight: 17,
  },
  district: {
    font: "600 12px 'Proxima Nova', Cairo, sans-serif",
    colour: "#545968",
    lineHeight: 15,
  },
  street: {
    font: "500 10px 'Proxima Nova', Cairo, sans-serif",
    colour: "#8b7f66",
    lineHeight: 0,
  },
};

function write(canvas: CanvasRenderingContext2D, { kind, words, at, angle }: Name): void {
  const { font, colour, lineHeight } = looks[kind];
  // A line height of 0 marks a kind whose two languages share one line, side by side.
  const lines = lineHeight ? [words.en, words.ar] : [`${words.en}  ${words.ar}`];
  canvas.save();
  canvas.translate(...at);
  canvas.rotate(angle);
  Object.assign(canvas, {
    font,
    textAlign: "center",
    textBaseline: "middle",
    fillStyle: colour,
    strokeStyle: "rgb(255 255 255 / 0.85)",
    lineWidth: 3,
  });
  for (const [index, line] of lines.entries()) {
    // Centres the lines around the name's place: two lines of height 17 sit at -8.5 and 8.5, a
    // single one at 0.
    const down = (index - (lines.length - 1) / 2) * lineHeight;
    // The pale outline goes first, so that the letters lie over its inner half.
    canvas.strokeText(line, 0, down);
    canvas.fillText(line, 0, down);
  }
  canvas.restore();
}

/** Draws a tile of the map with the names on it. */
export function drawTile(canvas: CanvasRenderingContext2D, tile: Tile): void {
  const trace = (points: readonly Point[]) => {
    canvas.beginPath();
    for (const point of points) canvas.lineTo(...point);
  };
  canvas.lineJoin = "round";
  drawTown(
    {
      fill(corners, colour) {
        trace(corners);
        canvas.fillStyle = colour;
        canvas.fill();
      },
      line(points, colour, width) {
        trace(points);
        Object.assign(canvas, { strokeStyle: colour, lineWidth: width });
        canvas.stroke();
      },
    },
    tile,
  );
  for (const name of namesOn(tile)) write(canvas, name);
}
