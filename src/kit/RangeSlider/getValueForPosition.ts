export const thumbSize = 25;

/** The value under a finger. The middle of the thumb stands on it, so the rail begins half a thumb in. */
export function getValueForPosition(
  position: number,
  width: number,
  min: number,
  max: number,
  step: number,
): number {
  const rail = width - thumbSize;
  if (rail <= 0 || max <= min) return min;
  const steps = ((position - thumbSize / 2) / rail) * ((max - min) / step);
  // Steps such as 0.1 have no exact binary form.
  const value = Number((min + Math.round(steps) * step).toFixed(10));
  return Math.min(max, Math.max(min, value));
}
