/*
 * Builds short animations as data: each exported function gathers a name, a length and a list of
 * pieces and returns what bodymovin makes of them. Positions count from 0 to 100 across the width,
 * with y growing downwards, while scale, fade and drawn are percentages keyed by frame. A piece
 * lies over those listed after it, so signs come before their discs and a mouth before its face.
 * The shapes, pop, appear and sparks are shared and keep no state.
 */
import { bodymovin, type Keys, type Outline, type Piece, type Scene } from "./bodymovin";

const green = "#1B7F3B";
const red = "#C62F2F";
const pink = "#E2447C";
const gold = "#FFC62E";
const orange = "#F0842C";
const purple = "#3A3081";
const ink = "#32353F";
const white = "#FFFFFF";
const grey = "#D9DCE4";

/**
 * Grows past full size and settles, with the peak at 60 percent of the time: pop(24) has the keys
 * 0, 14.4 and 24, so key frames can be fractions.
 */
const pop = (frames: number, start = 0): Keys<number> => [
  [start, 0],
  [start + frames * 0.6, 115],
  [start + frames, 100],
];
const appear = (start: number, frames = 8): Keys<number> => [
  [start, 0],
  [start + frames, 100],
];

const tickLine: Outline = {
  line: [
    [-16, 1],
    [-5, 12],
    [17, -11],
  ],
};

/** The upper half as two arcs that meet at the foot. */
const heartLine = (size: number): Outline => {
  // The points are meant for a size of 100; size 84 puts the sides 33.6 from the origin. Each pair
  // in bends belongs to the point of the same index: the handle towards the previous point, then
  // the one towards the next, both measured from the point itself.
  const at = size / 100;
  return {
    isClosed: true,
    line: [
      [0, -20 * at],
      [40 * at, -12 * at],
      [0, 38 * at],
      [-40 * at, -12 * at],
    ],
    bends: [
      [
        [-8 * at, -16 * at],
        [8 * at, -16 * at],
      ],
      [
        [0, -24 * at],
        [0, 20 * at],
      ],
      [
        [12 * at, -10 * at],
        [-12 * at, -10 * at],
      ],
      [
        [0, 20 * at],
        [0, -24 * at],
      ],
    ],
  };
};

/**
 * Each point has its opposite through the origin, such as 6, -34 and -6, 34, so the bolt swells
 * evenly in flash.
 */
const bolt: Outline = {
  isClosed: true,
  line: [
    [6, -34],
    [-20, 6],
    [-2, 6],
    [-6, 34],
    [20, -6],
    [2, -6],
  ],
};

/** A disc pops up, and a sign is drawn on it. */
const sign = (name: string, colour: string, lines: readonly Outline[], more: Partial<Scene> = {}) =>
  bodymovin({
    name,
    frames: 90,
    ...more,
    pieces: [
      ...lines.map(
        (outline): Piece => ({
          outline,
          stroke: white,
          width: 7,
          drawn: [
            [24, 0],
            [48, 100],
          ],
        }),
      ),
      { outline: { circle: 72 }, fill: colour, scale: pop(30) },
      {
        outline: { circle: 72 },
        stroke: colour,
        width: 2,
        scale: [
          [20, 100],
          [60, 135],
        ],
        fade: [
          [20, 60],
          [60, 0],
        ],
      },
    ],
  });

/**
 * The disc settles at frame 30, the tick is drawn from 24 to 48, and the ring has faded by 60.
 * These keys are fixed, so another frames in more changes the length of the scene and not its
 * pace.
 */
export const check = (name: string, colour = green, more?: Partial<Scene>) =>
  sign(name, colour, [tickLine], more);

/**
 * Two outlines, because the points of one are joined into a single line; sign gives both the same
 * keys, so they are drawn together.
 */
export const cross = (name: string, colour = red) =>
  sign(name, colour, [
    {
      line: [
        [-12, -12],
        [12, 12],
      ],
    },
    {
      line: [
        [12, -12],
        [-12, 12],
      ],
    },
  ]);

/** Its line is a little smaller, so that it hides behind the full heart. */
const emptyHeart = (size: number) =>
  ({ outline: heartLine(size * 0.92), stroke: ink, width: size * 0.06 }) satisfies Piece;

/** From an empty heart to a full one, out of 100 points in size. */
export const fillingHeart = (name: string, colour: string, size = 84) =>
  bodymovin({
    name,
    frames: 40,
    pieces: [
      ...sparks(colour, 8, 30),
      { outline: heartLine(size), fill: colour, scale: pop(24) },
      {
        ...emptyHeart(size),
        fade: [
          [8, 100],
          [16, 0],
        ],
      },
    ],
  });

/** From a full heart to an empty one. */
export const emptyingHeart = (name: string, colour: string, size: number) =>
  bodymovin({
    name,
    frames: 24,
    pieces: [
      {
        outline: heartLine(size),
        fill: colour,
        scale: [
          [0, 100],
          [8, 112],
          [20, 0],
        ],
      },
      { ...emptyHeart(size), fade: appear(8, 12) },
    ],
  });

/**
 * Spreads count dots evenly around 50, 50 and sends them from radius 20 to 46. The fade key one
 * frame before start keeps them unseen until then, so start has to be at least 1 for that key not
 * to fall below zero.
 */
function sparks(colour: string, start: number, end: number, count = 8): Piece[] {
  return Array.from({ length: count }, (_, index) => {
    // Of 8 sparks, index 2 has a quarter turn and flies straight down, from 50, 70 to 50, 96.
    const angle = (index / count) * 2 * Math.PI;
    const on = (radius: number) => [50 + Math.cos(angle) * radius, 50 + Math.sin(angle) * radius] as const;
    return {
      outline: { circle: 5 },
      fill: colour,
      at: [
        [start, on(20)],
        [end, on(46)],
      ],
      fade: [
        [start - 1, 0],
        [start, 100],
        [end, 0],
      ],
    };
  });
}

/** A pan on the fire, with food that is tossed. */
export const fry = (name: string) =>
  bodymovin({
    name,
    frames: 60,
    pieces: [
      { outline: { box: [56, 15], corner: 7 }, fill: ink, at: [42, 68] },
      { outline: { box: [30, 5], corner: 2.5 }, fill: ink, at: [82, 64] },
      ...[orange, green, gold, red].map((fill, index): Piece => {
        // Each piece leaves 5 frames after the one before: index 2 starts at frame 10 from x 47,
        // peaks at 28 and is back at 46. The last lands at 51, within the 60 frames.
        const [start, x] = [index * 5, 25 + index * 11];
        return {
          outline: { circle: 11 },
          fill,
          at: [
            [start, [x, 58]],
            [start + 18, [x + 2, 28 + (index % 2) * 8]],
            [start + 36, [x, 58]],
          ],
        };
      }),
    ],
  });

export const confetti = (name: string) =>
  bodymovin({
    name,
    frames: 120,
    pieces: Array.from({ length: 28 }, (_, index): Piece => {
      // Looks scattered without using chance, so the pieces are the same each time. 37 shares no
      // factor with 100, so the 28 columns differ; index 3 gets 11.5.
      const column = ((index * 37) % 100) + 0.5;
      // At most 39, so that a fall of 80 frames ends by frame 119 of 120.
      const start = (index * 7) % 40;
      return {
        outline: { box: [2.4, 4], corner: 0.6 },
        fill: [pink, gold, green, "#2F56C9"][index % 4],
        at: [
          [start, [column, -5]],
          [start + 80, [column + ((index % 5) - 2) * 4, 105]],
        ],
        turn: [
          [start, 0],
          [start + 80, 360 + index * 20],
        ],
      };
    }),
  });

/**
 * Two pulses of 30 frames; the scale ends at the 92 it began with, so a repeat shows no jump.
 */
export const flash = (name: string, colour = purple) =>
  bodymovin({
    name,
    rate: 30,
    frames: 60,
    pieces: [
      {
        outline: bolt,
        fill: colour,
        scale: [
          [0, 92],
          [15, 108],
          [30, 92],
          [45, 108],
          [60, 92],
        ],
      },
    ],
  });

export const arrow = (name: string, colour: string) =>
  bodymovin({
    name,
    frames: 60,
    pieces: [0, 1].map((index): Piece => {
      // The second arrowhead stays 16 to the right of the first. Their fades are opposed, 100
      // against 40, so the brightness passes from one to the other, and the last keys match the
      // first for a repeat.
      const far = index * 16;
      return {
        outline: {
          line: [
            [-8, -14],
            [8, 0],
            [-8, 14],
          ],
        },
        stroke: colour,
        width: 7,
        at: [
          [0, [36 + far, 50]],
          [30, [44 + far, 50]],
          [60, [36 + far, 50]],
        ],
        fade: [
          [0, index ? 40 : 100],
          [30, index ? 100 : 40],
          [60, index ? 40 : 100],
        ],
      };
    }),
  });

/** Something on two wheels, bobbing over a road that runs past. */
export const ride = (name: string, colour: string, more: Partial<Scene> = {}) => {
  // Needed before the call, since the keys below are fractions of it: with 120 the body is up at
  // frames 30 and 90.
  const frames = more.frames ?? 120;
  const bob = (x: number, y: number): Keys<readonly [number, number]> => [
    [0, [x, y]],
    [frames / 4, [x, y - 1.5]],
    [frames / 2, [x, y]],
    [(frames * 3) / 4, [x, y - 1.5]],
    [frames, [x, y]],
  ];
  // pieces stands after ...more, so a caller can set the size or length but not replace the
  // drawing.
  return bodymovin({
    name,
    frames,
    ...more,
    pieces: [
      { outline: { circle: 15 }, fill: ink, at: [32, 70] },
      { outline: { circle: 15 }, fill: ink, at: [70, 70] },
      { outline: { box: [14, 16], corner: 3 }, fill: white, at: bob(72, 50) },
      { outline: { box: [24, 30], corner: 5 }, fill: colour, at: bob(70, 54) },
      { outline: { box: [40, 38], corner: 5 }, fill: gold, at: bob(38, 50) },
      ...[0, 1, 2].map(
        (index): Piece => ({
          outline: { box: [18, 2], corner: 1 },
          fill: grey,
          at: [
            [0, [110 - index * 30, 82]],
            [frames, [-10 - index * 30 + 30, 82]],
          ],
        }),
      ),
    ],
  });
};

/** A present jumps, and opens where there is something in it. */
export const gift = (name: string, isFull: boolean, more: Partial<Scene> = {}) => {
  const frames = more.frames ?? 204;
  const [, tall = 100] = more.size ?? [];
  // Half the height, in units of which the width has 100: a size of 300 by 240 gives 40. Without a
  // size it is 50, and the default of tall plays no part.
  const middle = more.size ? (tall / more.size[0]) * 50 : 50;
  const jump = (x: number, y: number): Keys<readonly [number, number]> => [
    [0, [x, y]],
    [frames * 0.2, [x, y - 12]],
    [frames * 0.35, [x, y]],
    [frames * 0.45, [x, y - 5]],
    [frames * 0.55, [x, y]],
  ];
  // The lid shares the jump of the box, so both move together up to 55 percent of the frames; then
  // it rises by 28 until 70 percent.
  const lid: Keys<readonly [number, number]> = [...jump(50, middle - 6), [frames * 0.7, [50, middle - 34]]];
  // Starts at 60 percent, while the lid is still rising, and lasts to the last frame.
  const open = isFull ? sparks(gold, frames * 0.6, frames, 10) : [];
  return bodymovin({
    name,
    frames,
    ...more,
    pieces: [
      { outline: { box: [8, 10] }, fill: gold, at: lid },
      { outline: { box: [62, 12], corner: 2 }, fill: "#D9364F", at: lid },
      { outline: { box: [8, 38] }, fill: gold, at: jump(50, middle + 18) },
      { outline: { box: [54, 38], corner: 3 }, fill: "#F0566B", at: jump(50, middle + 18) },
      ...open,
    ],
  });
};

/** Dots that jump one after the other. */
export const dots = (name: string, colours: readonly string[]) =>
  bodymovin({
    name,
    frames: 60,
    pieces: colours.map((fill, index) => ({
      outline: { circle: 12 },
      fill,
      at: [
        [index * 8, [28 + index * 22, 56]],
        [index * 8 + 12, [28 + index * 22, 40]],
        [index * 8 + 24, [28 + index * 22, 56]],
      ],
    })),
  });

/**
 * brightness sets both the number and the colour of the sparks: 3 gives 6 gold ones, 5 gives 8
 * orange ones. They start at frame 14, just after the star's peak at 12.
 */
export const star = (name: string, brightness: number) =>
  bodymovin({
    name,
    frames: 60,
    pieces: [
      {
        outline: { star: 62 },
        fill: gold,
        // It is there all the time, also where it stands still or begins anew.
        scale: [
          [0, 100],
          [12, 118],
          [24, 100],
        ],
        turn: [
          [0, 0],
          [12, -16],
          [24, 0],
        ],
      },
      ...sparks(brightness > 3 ? orange : gold, 14, 50, 3 + brightness),
    ],
  });

/** 1 is unhappy, 5 delighted. */
export const face = (name: string, mood: number) => {
  // Height of the mouth's two handles, downwards when positive: mood 5 gives 12 and a smile, 3 a
  // straight line, 1 gives -12 and drooping corners.
  const bend = (mood - 3) * 6;
  return bodymovin({
    name,
    frames: 60,
    pieces: [
      { outline: { circle: 9 }, fill: ink, at: [37, 42] },
      { outline: { circle: 9 }, fill: ink, at: [63, 42] },
      {
        outline: {
          line: [
            [-18, 0],
            [18, 0],
          ],
          bends: [
            [
              [0, 0],
              [8, bend],
            ],
            [
              [-8, bend],
              [0, 0],
            ],
          ],
        },
        stroke: ink,
        width: 5,
        at: [50, 64],
        drawn: [
          [6, 0],
          [24, 100],
        ],
      },
      { outline: { circle: 84 }, fill: mood < 3 ? "#F5A96B" : gold, scale: pop(24) },
    ],
  });
};

/** Steps of an order: a card on which line after line appears. */
export const list = (name: string, colour: string, more: Partial<Scene> = {}) => {
  const middle = more.size ? (more.size[1] / more.size[0]) * 50 : 50;
  // Rows follow each other by 18 frames: the dots begin at 16, 34 and 52, each bar 4 frames after
  // its dot, and all are there by 68. The white card is 4 smaller each way than the coloured one
  // behind it, which leaves an edge of 2.
  return bodymovin({
    name,
    frames: 120,
    ...more,
    pieces: [
      ...[-16, 0, 16].flatMap((row, index): Piece[] => [
        {
          outline: { circle: 8 },
          fill: colour,
          at: [34, middle + row],
          scale: pop(16, 16 + index * 18),
        },
        {
          outline: { box: [28, 5], corner: 2.5 },
          fill: grey,
          at: [57, middle + row],
          fade: appear(20 + index * 18),
        },
      ]),
      { outline: { box: [62, 66], corner: 7 }, fill: white, at: [50, middle] },
      { outline: { box: [66, 70], corner: 9 }, fill: colour, at: [50, middle], scale: pop(20) },
    ],
  });
};
