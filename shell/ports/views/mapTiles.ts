/** The side of a tile in pixels. */
export const tileSize = 256;

const colours = {
  blocks: ["#f3f1eb", "#f0ede6", "#eeebe3", "#f5f3ee"],
  park: "#d9ead0",
  water: "#c9e0ec",
  edge: "#e2ded4",
  street: "#ffffff",
  main: "#fcedc6",
};

/** An even spread of numbers from 0 to 1 that is the same on every phone. */
function chance(...seeds: number[]): number {
  let hash = 0x9e3779b9;
  for (const seed of seeds) {
    hash = Math.imul(hash ^ seed, 0x85ebca6b);
    hash = Math.imul(hash ^ (hash >>> 13), 0xc2b2ae35);
    hash ^= hash >>> 16;
  }
  return (hash >>> 0) / 2 ** 32;
}

/** Districts turn a little against each other. */
const bend = (at: number): number =>
  [11, 13, 15].reduce(
    (sum, octave) => sum + Math.sin((at * 2 ** octave + octave) * 2 * Math.PI) / 2 ** octave,
    0,
  ) * 0.025;

/**
 * Where street `index` runs. The world is 1 wide; each level has twice the streets of the one before, and
 * puts the new ones between the old.
 */
function streetAt(index: number, level: number, axis: number): number {
  if (level <= 11) return index / 2 ** level;
  const before = streetAt(Math.floor(index / 2), level - 1, axis);
  if (index % 2 === 0) return before;
  const after = streetAt(Math.floor(index / 2) + 1, level - 1, axis);
  return before + (after - before) * (0.35 + 0.3 * chance(index, level, axis));
}

/** The last street before a place. */
function streetBefore(at: number, level: number, axis: number): number {
  if (level <= 11) return Math.floor(at * 2 ** level);
  const between = streetBefore(at, level - 1, axis) * 2 + 1;
  return at < streetAt(between, level, axis) ? between - 1 : between;
}

type Point = readonly [left: number, top: number];

const ranks = [
  { width: 3, colour: colours.street },
  { width: 6, colour: colours.street },
  { width: 9, colour: colours.main },
];

/** Draws one tile of a town that does not exist. The same place looks alike from every height. */
export function drawTile(canvas: CanvasRenderingContext2D, x: number, y: number, zoom: number): void {
  const level = zoom + 2;
  const size = 2 ** zoom;

  // The place in the middle of the tile, with the bend undone.
  const middle = [(x + 0.5) / size, (y + 0.5) / size] as const;
  let [across, down] = middle;
  for (let step = 0; step < 16; step++) [across, down] = [middle[0] - bend(down), middle[1] + bend(across)];
  const startOf = (at: number, axis: 0 | 1) => Math.floor(streetBefore(at, level, axis) / 4) * 4 - 4;
  const first = [startOf(across, 0), startOf(down, 1)] as const;
  const count = 13;
  const places = ([0, 1] as const).map((axis) =>
    Array.from({ length: count }, (_, index) => streetAt(first[axis] + index, level, axis)),
  );
  const corner = (column: number, line: number): Point => {
    const [left = 0, top = 0] = [places[0]?.[column], places[1]?.[line]];
    return [((left + bend(top)) * size - x) * tileSize, ((top - bend(left)) * size - y) * tileSize];
  };
  const trace = (points: readonly Point[]) => {
    canvas.beginPath();
    for (const [left, top] of points) canvas.lineTo(left, top);
  };

  canvas.lineJoin = "round";
  const all = Array.from({ length: count }, (_, index) => index);
  for (const [rank, { width, colour }] of ranks.entries()) {
    // Blocks, parks and lakes between the streets of this rank lie over the lesser streets.
    const step = 2 ** rank;
    for (let column = 0; column + step < count; column += step) {
      for (let line = 0; line + step < count; line += step) {
        const kind = chance((first[0] + column) / step, (first[1] + line) / step, level - rank);
        const block = rank === 0 ? colours.blocks[Math.floor(kind * colours.blocks.length)] : undefined;
        const fill = kind < 0.015 ? colours.water : kind < 0.06 ? colours.park : block;
        if (!fill) continue;
        canvas.fillStyle = fill;
        const [right, below] = [column + step, line + step];
        trace([corner(column, line), corner(right, line), corner(right, below), corner(column, below)]);
        canvas.fill();
      }
    }
    const own = all.filter((index) => (rank === 2 ? index % 4 === 0 : index % (2 * step) === step));
    for (const [strokeStyle, lineWidth] of [
      [colours.edge, width + 2],
      [colour, width],
    ] as const) {
      Object.assign(canvas, { strokeStyle, lineWidth });
      for (const street of own) {
        trace(all.map((along) => corner(street, along)));
        canvas.stroke();
        trace(all.map((along) => corner(along, street)));
        canvas.stroke();
      }
    }
  }
}
