import { places } from "./places";
import { rivers, seas } from "./waters";

/** A place in a square world that is 1 wide, as web maps lay it out; or a place in a picture. */
export type Point = readonly [x: number, y: number];

const radians = (degrees: number) => (degrees * Math.PI) / 180;

export function worldOf({ latitude, longitude }: { latitude: number; longitude: number }): Point {
  const north = Math.log(Math.tan(Math.PI / 4 + radians(latitude) / 2));
  return [longitude / 360 + 0.5, 0.5 - north / (2 * Math.PI)];
}

export function positionOf([x, y]: Point): { latitude: number; longitude: number } {
  const latitude = 2 * Math.atan(Math.exp((0.5 - y) * 2 * Math.PI)) - Math.PI / 2;
  return { latitude: (latitude * 180) / Math.PI, longitude: (x - 0.5) * 360 };
}

/** How much of the world a metre is; the countries of the shop lie at much the same height. */
export const metre = 1 / (40_075_000 * Math.cos(radians(26)));

/** Cuts the corners three times over. */
function smooth(points: readonly Point[], isClosed: boolean): readonly Point[] {
  let smoothed = points;
  for (let times = 0; times < 3; times++) {
    const cut = smoothed.flatMap((from, index): Point[] => {
      const to = smoothed[index + 1] ?? (isClosed ? smoothed[0] : undefined);
      if (!to) return [];
      const between = (share: number): Point => [
        from[0] + (to[0] - from[0]) * share,
        from[1] + (to[1] - from[1]) * share,
      ];
      return [between(0.25), between(0.75)];
    });
    const ends = isClosed ? [] : [smoothed[0], smoothed.at(-1)];
    smoothed = [...ends.slice(0, 1), ...cut, ...ends.slice(1)].flatMap((point) => (point ? [point] : []));
  }
  return smoothed;
}

const courseOf = (course: (typeof seas)[number], isClosed: boolean) =>
  smooth(
    course.map(([latitude, longitude]) => worldOf({ latitude, longitude })),
    isClosed,
  );

export const coasts = seas.map((sea) => courseOf(sea, true));
export const streams = rivers.map(({ width, course }) => ({
  width: width * metre,
  course: courseOf(course, false),
}));

/** Districts and cities with their names, the greater ones first. */
export const districts = places.map((place) => ({ ...place, at: worldOf(place) }));

export const isNear = (one: Point, other: Point, distance: number): boolean =>
  Math.abs(one[0] - other[0]) < distance &&
  Math.abs(one[1] - other[1]) < distance &&
  Math.hypot(one[0] - other[0], one[1] - other[1]) < distance;

export function isAtSea([x, y]: Point): boolean {
  return coasts.some((coast) => {
    let isInside = false;
    for (const [index, [fromX, fromY]] of coast.entries()) {
      const [toX, toY] = coast[(index + 1) % coast.length] ?? [fromX, fromY];
      const crosses = fromY > y !== toY > y;
      if (crosses && x < fromX + ((y - fromY) / (toY - fromY)) * (toX - fromX)) isInside = !isInside;
    }
    return isInside;
  });
}
