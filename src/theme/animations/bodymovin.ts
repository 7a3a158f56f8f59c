/** Values over time: pairs of a frame and the value that is reached there. */
export type Keys<Value> = readonly (readonly [frame: number, value: Value])[];
type Point = readonly [x: number, y: number];

export type Outline =
  | { circle: number }
  | { box: Point; corner?: number }
  | { star: number }
  | {
      line: readonly Point[];
      isClosed?: boolean;
      bends?: readonly (readonly [inward: Point, outward: Point])[];
    };

/** One moving shape. Lengths are hundredths of the picture's width, whatever its size. */
export interface Piece {
  outline: Outline;
  fill?: string;
  stroke?: string;
  width?: number;
  at?: Point | Keys<Point>;
  scale?: Keys<number>;
  turn?: Keys<number>;
  fade?: Keys<number>;
  /** How much of the line is drawn, in percent. */
  drawn?: Keys<number>;
}

export interface Scene {
  name: string;
  version?: "5.7.0" | "5.7.4" | "5.9.0";
  rate?: number;
  frames: number;
  size?: Point;
  /** From the front to the back. */
  pieces: readonly Piece[];
}

const still = (value: unknown) => ({ a: 0, k: value });

const isStill = (at: Point | Keys<Point>): at is Point => typeof at[0] === "number";

/** Easing handles hold one entry for each dimension, but a single number along a path. */
function moving<Value>(keys: Keys<Value>, toList: (value: Value) => readonly number[], isPath = false) {
  const handle = (x: number, y: number, size: number) =>
    isPath ? { x, y } : { x: Array(size).fill(x), y: Array(size).fill(y) };
  return {
    a: 1,
    k: keys.map(([frame, value]) => {
      const s = toList(value);
      return { t: frame, s, i: handle(0.4, 1, s.length), o: handle(0.6, 0, s.length) };
    }),
  };
}

const channels = (hex: string) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255);

function outlineShape(outline: Outline, unit: number): object {
  const origin = still([0, 0]);
  if ("circle" in outline) {
    return { ty: "el", p: origin, s: still([outline.circle * unit, outline.circle * unit]) };
  }
  if ("box" in outline) {
    const size = outline.box.map((length) => length * unit);
    return { ty: "rc", p: origin, s: still(size), r: still((outline.corner ?? 0) * unit) };
  }
  if ("star" in outline) {
    const radius = (outline.star / 2) * unit;
    const soft = still(0);
    return {
      ty: "sr",
      sy: 1,
      d: 1,
      pt: still(5),
      p: origin,
      r: still(0),
      or: still(radius),
      ir: still(radius / 2),
      os: soft,
      is: soft,
    };
  }
  const scaled = ([x, y]: Point) => [x * unit, y * unit];
  const bend = (side: 0 | 1) =>
    outline.line.map((_, index) => scaled(outline.bends?.[index]?.[side] ?? [0, 0]));
  return {
    ty: "sh",
    ks: still({ c: outline.isClosed ?? false, v: outline.line.map(scaled), i: bend(0), o: bend(1) }),
  };
}

function layer(piece: Piece, index: number, { frames, size = [100, 100] }: Scene): object {
  const unit = size[0] / 100;
  const { outline, fill, stroke, width = 6, at = [50, 50], scale, turn, fade, drawn } = piece;
  const place = (point: Point) => [point[0] * unit, point[1] * unit, 0];
  const looks: object[] = [outlineShape(outline, unit)];
  if (drawn) {
    const end = moving(drawn, (value) => [value]);
    looks.push({ ty: "tm", s: still(0), e: end, o: still(0), m: 1 });
  }
  if (fill) {
    // Held from the first to the last frame, so that a player may not drop the colour in between.
    const colour = moving(
      [
        [0, fill],
        [frames, fill],
      ],
      (hex) => [...channels(hex), 1],
    );
    looks.push({ ty: "fl", c: colour, o: still(100), r: 1 });
  }
  if (stroke) {
    looks.push({
      ty: "st",
      c: still([...channels(stroke), 1]),
      o: still(100),
      w: still(width * unit),
      lc: 2,
      lj: 2,
    });
  }
  const group = {
    ty: "tr",
    p: still([0, 0]),
    a: still([0, 0]),
    s: still([100, 100]),
    r: still(0),
    o: still(100),
  };
  return {
    ty: 4,
    nm: `${index + 1}`,
    ind: index + 1,
    ip: 0,
    op: frames,
    st: 0,
    sr: 1,
    bm: 0,
    ks: {
      o: fade ? moving(fade, (value) => [value]) : still(100),
      r: turn ? moving(turn, (value) => [value]) : still(0),
      p: isStill(at) ? still(place(at)) : moving(at, place, true),
      a: still([0, 0, 0]),
      s: scale ? moving(scale, (value) => [value, value, 100]) : still([100, 100, 100]),
    },
    shapes: [{ ty: "gr", it: [...looks, group] }],
  };
}

function documentOf(scene: Scene): object {
  const { name, version = "5.7.0", rate = 60, frames, size = [100, 100], pieces } = scene;
  return {
    v: version,
    fr: rate,
    ip: 0,
    op: frames,
    w: size[0],
    h: size[1],
    nm: name,
    ddd: 0,
    assets: [],
    layers: pieces.map((piece, index) => layer(piece, index, scene)),
  };
}

const documents = new Map<string, object>();

/**
 * A vector-animation document in the Bodymovin format. An equal scene gives the very same one, so that a view that is
 * drawn again plays on.
 */
export function bodymovin(scene: Scene): object {
  const key = JSON.stringify(scene);
  const document = documents.get(key) ?? documentOf(scene);
  documents.set(key, document);
  return document;
}
