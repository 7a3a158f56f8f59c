/** How far a drag has turned the panorama, as a share of its length; it has no ends. */
export function drag(from: number, distance: number, length: number): number {
  const moved = from - distance / length;
  return Math.min(1, moved < 0 ? 1 + moved : moved % 1);
}

const clamp = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));

export interface Fling {
  target: number;
  /** Whole turns on the way there. */
  turns: number;
  /** Milliseconds until it stands still. */
  duration: number;
}

/** Where a released panorama comes to rest. It never turns back past its beginning. */
export function fling(progress: number, distance: number, velocity: number): Fling {
  const speed = clamp(velocity, -1.5, 1.5);
  const landing = progress - speed * 0.3;
  const duration = speed === 0 ? 1000 : Math.abs((10 * (landing - Math.abs(distance))) / speed);
  return {
    target: landing < 0 ? 0 : landing % 1,
    turns: Math.trunc(Math.abs(landing)),
    duration: clamp(duration, 200, 1000),
  };
}
