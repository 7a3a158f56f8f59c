export const thumbSize = 24;

export interface Track {
  /** Where its usable part begins, counted from the window's left edge. */
  start: number;
  length: number;
}

export interface Bounds {
  min: number;
  max: number;
}

/** A thumb's middle can't reach the ends of what the track takes up. */
export const trackIn = (x: number, width: number): Track => ({
  start: x + thumbSize / 2,
  length: width - thumbSize,
});

/** The whole number at so many points from the track's left. */
export function valueAt(left: number, { length }: Track, { min, max }: Bounds, isRTL: boolean): number {
  const fraction = length > 0 ? Math.min(1, Math.max(0, left / length)) : 0;
  return Math.round(min + (max - min) * (isRTL ? 1 - fraction : fraction));
}

/** How far a value stands from the track's start, which is the right in Arabic. */
export const offsetOf = (value: number, { length }: Track, { min, max }: Bounds): number =>
  max > min ? ((value - min) / (max - min)) * length : 0;
