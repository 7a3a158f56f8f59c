import { coasts, districts, isNear, metre, type Point, streams } from "./world";

/** The side of a tile in pixels. */
export const tileSize = 256;

/** Draws in pixels. */
export interface Pen {
  fill(corners: readonly Point[], colour: string): void;
  line(points: readonly Point[], colour: string, width: number): void;
}

/** A square of the map. Its place may lie between the usual tiles. */
export interface Tile {
  x: number;
  y: number;
  zoom: number;
}

const colours = {
  land: "#f8f4ea",
  blocks: ["#f1eee7", "#efece4", "#f3f0ea", "#edeae2"],
  building: "#e3dfd5",
  town: "#ebe7de",
  park: "#cde8bf",
  tree: "#b2d9a3",
  water: "#a5d8f0",
  beach: "#f7e8bd",
  edge: "#dfdacd",
  street: "#ffffff",
  main: "#ffe7a6",
};

/** The closest streets there are; nearer by they only get wider. */
const closest = 19;
/** Further away the map shows towns and no streets. */
const farthestStreets = 11;
const townSize = 7000 * metre;

/** An even spread of numbers from 0 to 1 that is the same on every phone. */
export function chance(...seeds: number[]): number {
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
 * Where street `index` runs. Each level has twice the streets of the one before, and puts the new ones between
 * the old.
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

const indexes = Array.from({ length: 13 }, (_, index) => index);

/** The streets in and around a tile, by column and line. */
export function streetsAround({ x, y, zoom }: Tile) {
  const level = Math.min(zoom + 2, closest);
  const size = 2 ** zoom;
  // The place in the middle of the tile, with the bend undone.
  const middle = [(x + 0.5) / size, (y + 0.5) / size] as const;
  let [across, down] = middle;
  for (let step = 0; step < 16; step++) [across, down] = [middle[0] - bend(down), middle[1] + bend(across)];
  const startOf = (at: number, axis: 0 | 1) => Math.floor(streetBefore(at, level, axis) / 4) * 4 - 4;
  const first = [startOf(across, 0), startOf(down, 1)] as const;
  const runs = ([0, 1] as const).map((axis) =>
    indexes.map((index) => streetAt(first[axis] + index, level, axis)),
  );
  /** In the world. */
  const crossing = (column: number, line: number): Point => {
    const [left = 0, top = 0] = [runs[0]?.[column], runs[1]?.[line]];
    return [left + bend(top), top - bend(left)];
  };
  return { first, level, crossing };
}

/** A corner of two streets close to a place. */
export function cornerNear([across, down]: Point): Point {
  const zoom = 17;
  const { crossing } = streetsAround({ x: across * 2 ** zoom - 0.5, y: down * 2 ** zoom - 0.5, zoom });
  return crossing(4, 4);
}

/** From the world to the tile's pixels. */
export const lensOf = ({ x, y, zoom }: Tile) => {
  const size = 2 ** zoom;
  return ([across, down]: Point): Point => [(across * size - x) * tileSize, (down * size - y) * tileSize];
};

const disc = ([x, y]: Point, radius: number, corners: number): Point[] =>
  Array.from({ length: corners }, (_, corner) => {
    const angle = (corner * 2 * Math.PI) / corners;
    return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)];
  });

/** A place within four corners, each way from 0 to 1. */
function within(corners: readonly [Point, Point, Point, Point], across: number, down: number): Point {
  const between = ([x, y]: Point, [toX, toY]: Point, share: number): Point => [
    x + (toX - x) * share,
    y + (toY - y) * share,
  ];
  const [topLeft, topRight, bottomRight, bottomLeft] = corners;
  return between(between(topLeft, topRight, across), between(bottomLeft, bottomRight, across), down);
}

type Block = readonly [Point, Point, Point, Point];

function drawHouses(pen: Pen, block: Block, seed: readonly number[]): void {
  for (const [index, [left, top]] of [
    [0.14, 0.14],
    [0.56, 0.14],
    [0.14, 0.56],
    [0.56, 0.56],
  ].entries()) {
    const size = chance(...seed, index);
    if (size < 0.18 || left === undefined || top === undefined) continue;
    const [right, bottom] = [left + 0.2 + 0.12 * size, top + 0.2 + 0.12 * chance(...seed, index, 1)];
    const corners = [
      [left, top],
      [right, top],
      [right, bottom],
      [left, bottom],
    ] as const;
    pen.fill(
      corners.map(([across, down]) => within(block, across, down)),
      colours.building,
    );
  }
}

function drawPark(pen: Pen, block: Block, seed: readonly number[], trees: number, size: number): void {
  for (let tree = 0; tree < trees; tree++) {
    const place = within(block, 0.05 + 0.9 * chance(...seed, tree, 2), 0.05 + 0.9 * chance(...seed, tree, 3));
    pen.fill(disc(place, size * (0.7 + 0.6 * chance(...seed, tree)), 9), colours.tree);
  }
  if (chance(...seed, 4) < 0.6) return;
  const shore = disc([0.5, 0.5], 0.2 + 0.1 * chance(...seed, 5), 24);
  pen.fill(
    shore.map(([across, down]) => within(block, across, down)),
    colours.water,
  );
}

function drawStreets(pen: Pen, tile: Tile): void {
  const { first, level, crossing } = streetsAround(tile);
  const toPixels = lensOf(tile);
  const wider = 2 ** Math.max(0, tile.zoom + 2 - closest);
  const corner = (column: number, line: number) => toPixels(crossing(column, line));
  const near = districts.filter(({ at }) => isNear(at, crossing(6, 6), townSize + 2 ** (1 - tile.zoom)));
  const isTown = (at: Point) => near.some((district) => isNear(district.at, at, townSize));

  const ranks = [
    { width: 3, colour: colours.street },
    { width: 6, colour: colours.street },
    { width: 9, colour: colours.main },
  ];
  for (const [rank, { width, colour }] of ranks.entries()) {
    // Blocks and parks between the streets of this rank lie over the lesser streets.
    const step = 2 ** rank;
    for (let column = 0; column + step < indexes.length; column += step) {
      for (let line = 0; line + step < indexes.length; line += step) {
        if (!isTown(crossing(column, line))) continue;
        const seed = [(first[0] + column) / step, (first[1] + line) / step, level - rank] as const;
        const kind = chance(...seed);
        const isPark = kind < 0.06 / (rank + 1);
        const plain = rank === 0 ? colours.blocks[Math.floor(kind * colours.blocks.length)] : undefined;
        const fill = isPark ? colours.park : plain;
        if (!fill) continue;
        const [right, below] = [column + step, line + step];
        const block = [
          corner(column, line),
          corner(right, line),
          corner(right, below),
          corner(column, below),
        ] as const;
        pen.fill(block, fill);
        if (isPark) drawPark(pen, block, seed, tile.zoom > 14 ? 8 * step ** 2 : 0, 3.5 * wider);
        if (fill === plain && level === closest) drawHouses(pen, block, seed);
      }
    }
    const own = indexes.filter((index) => (rank === 2 ? index % 4 === 0 : index % (2 * step) === step));
    const runs = own.flatMap((street) => [
      indexes.map((along) => [street, along] as const),
      indexes.map((along) => [along, street] as const),
    ]);
    // Only main roads lead out of town.
    const drawn = runs.flatMap((run) =>
      rank === 2 ? [run] : stretches(run, ([column, line]) => isTown(crossing(column, line))),
    );
    if (rank === 2) drawRivers(pen, tile);
    for (const [edge, add] of [
      [colours.edge, 2],
      [colour, 0],
    ] as const) {
      for (const run of drawn)
        pen.line(
          run.map((at) => corner(...at)),
          edge,
          width * wider + add,
        );
    }
  }
}

/** The parts of a list in which everything fits. */
function stretches<Item>(list: readonly Item[], fits: (item: Item) => boolean): Item[][] {
  const found: Item[][] = [[]];
  for (const item of list) {
    if (fits(item)) found.at(-1)?.push(item);
    else if (found.at(-1)?.length) found.push([]);
  }
  return found.filter(({ length }) => length > 1);
}

function drawRivers(pen: Pen, tile: Tile): void {
  const toPixels = lensOf(tile);
  for (const { course, width } of streams) {
    const pixels = Math.max(2, width * 2 ** tile.zoom * tileSize);
    pen.line(course.map(toPixels), colours.water, pixels);
  }
}

function drawSeas(pen: Pen, tile: Tile): void {
  const toPixels = lensOf(tile);
  for (const coast of coasts) {
    const shore = coast.map(toPixels);
    const beach = 90 * metre * 2 ** tile.zoom * tileSize;
    const [first] = shore;
    if (beach > 1 && first) pen.line([...shore, first], colours.beach, beach);
    pen.fill(shore, colours.water);
  }
}

/** Draws a piece of a world with the region's coasts, and with towns that nobody built. */
export function drawTown(pen: Pen, tile: Tile): void {
  pen.fill(disc([tileSize / 2, tileSize / 2], tileSize, 4), colours.land);
  if (tile.zoom >= farthestStreets) {
    drawStreets(pen, tile);
  } else {
    const toPixels = lensOf(tile);
    const radius = townSize * 2 ** tile.zoom * tileSize;
    for (const { at } of districts) pen.fill(disc(toPixels(at), Math.max(1.5, radius), 24), colours.town);
    drawRivers(pen, tile);
  }
  drawSeas(pen, tile);
}
