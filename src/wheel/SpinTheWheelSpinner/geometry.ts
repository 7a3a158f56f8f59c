/** Clockwise from the top, in degrees: the middle of a segment. */
export const angleOf = (index: number, count: number): number => ((index + 0.5) * 360) / count;

function pointAt(degrees: number, radius: number) {
  const angle = (degrees * Math.PI) / 180;
  return { x: Math.sin(angle) * radius, y: -Math.cos(angle) * radius };
}

/** The outline of a segment around the point 0, 0. */
export function sliceOf(index: number, count: number, radius: number): string {
  // A circle can't begin and end at the same point.
  const [from, to] = [index, index + 1].map((edge) =>
    pointAt((Math.min(edge, count - (count === 1 ? 0.001 : 0)) * 360) / count, radius),
  ) as [{ x: number; y: number }, { x: number; y: number }];
  const isLarge = count < 2 ? 1 : 0;
  return `M0 0L${from.x} ${from.y}A${radius} ${radius} 0 ${isLarge} 1 ${to.x} ${to.y}Z`;
}

/** The lamps on the rim. */
export const bulbs = Array.from({ length: 24 }, (_, index) => pointAt(index * 15, 94.5));

const fullTurns = 6;

/**
 * How many turns from its first position the wheel has made when the segment stands at the top, several turns after
 * `from`. It doesn't stop right in the middle, as no wheel does.
 */
export function turnTo(index: number, count: number, from: number, chance = Math.random()): number {
  const stop = 1 - (index + 0.5 + (chance - 0.5) * 0.6) / Math.max(count, 1);
  return Math.floor(from) + fullTurns + stop;
}
