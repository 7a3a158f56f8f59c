/** The side of a tile in pixels. */
export const tileSize = 256;

const colours = {
  ground: "#f4f2ec",
  blocks: ["#f0ede5", "#eeebe3", "#f7f5f0"],
  park: "#dcebd2",
  water: "#cfe3ee",
  street: "#ffffff",
  edge: "#e4e0d6",
  main: "#fdf0cf",
};

/** An even spread of numbers from 0 to 1 that is the same on every phone. */
function chance(...seeds: number[]): number {
  let hash = 2166136261;
  for (const seed of seeds) hash = Math.imul(hash ^ (seed + 0x9e37), 16777619) ^ (hash >>> 13);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

/** Where street `index` of a level runs: the world is 1 wide, and has twice as many streets on each level. */
const streetAt = (index: number, level: number, axis: number): number => {
  let [own, coarse] = [index, level];
  while (own % 2 === 0 && coarse > 1) [own, coarse] = [own / 2, coarse - 1];
  return (own + (chance(own, coarse, axis) - 0.5) * 0.5) / 2 ** coarse;
};

/** Draws one tile of a town that does not exist. The same place looks alike from every height. */
export function drawTile(canvas: CanvasRenderingContext2D, x: number, y: number, zoom: number): void {
  const world = 2 ** zoom * tileSize;
  const level = zoom + 2;
  const perTile = 2 ** (level - zoom);
  const pixel = (index: number, axis: 0 | 1, of = level) =>
    streetAt(index, of, axis) * world - (axis ? y : x) * tileSize;

  canvas.fillStyle = colours.ground;
  canvas.fillRect(0, 0, tileSize, tileSize);

  // Large areas first: each belongs to the cell of a coarser level, so it stays when the map comes closer.
  for (const of of [level - 3, level - 2, level - 1, level]) {
    if (of < 1) continue;
    const size = 2 ** (of - zoom);
    const first = (at: number) => Math.floor(at * size) - 1;
    for (let column = first(x); column <= first(x + 1) + 1; column++) {
      for (let line = first(y); line <= first(y + 1) + 1; line++) {
        const kind = chance(column, line, of);
        if (kind < 0.03) canvas.fillStyle = colours.water;
        else if (kind < 0.1) canvas.fillStyle = colours.park;
        else if (of === level) canvas.fillStyle = colours.blocks[Math.floor(kind * 3)] ?? colours.ground;
        else continue;
        const [left, top] = [pixel(column, 0, of), pixel(line, 1, of)];
        canvas.fillRect(left, top, pixel(column + 1, 0, of) - left, pixel(line + 1, 1, of) - top);
      }
    }
  }

  const streets: { at: number; axis: 0 | 1; width: number; colour: string }[] = [];
  for (const axis of [0, 1] as const) {
    const start = (axis ? y : x) * perTile - 1;
    for (let index = start; index <= start + perTile + 2; index++) {
      const rank = index % 8 === 0 ? 2 : index % 2 === 0 ? 1 : 0;
      streets.push({
        at: pixel(index, axis),
        axis,
        width: [3, 6, 10][rank] ?? 3,
        colour: rank === 2 ? colours.main : colours.street,
      });
    }
  }
  streets.sort((one, other) => one.width - other.width);
  for (const { at, axis, width, colour } of streets) {
    for (const [fill, extra] of [
      [colours.edge, 2],
      [colour, 0],
    ] as const) {
      const breadth = width + extra;
      canvas.fillStyle = fill;
      if (axis) canvas.fillRect(0, at - breadth / 2, tileSize, breadth);
      else canvas.fillRect(at - breadth / 2, 0, breadth, tileSize);
    }
  }
}
