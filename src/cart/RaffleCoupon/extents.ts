/** Where the marker and the fill of the track set out from. */
export const startExtents = { marker: -10, fill: -5 };

/** Where they arrive on a track of this width. A short fill reaches a little further, or the marker would hide it. */
export function extentsOf(percentage: number, width: number, isRTL: boolean): typeof startExtents {
  const way = (Math.min(100, Math.max(0, percentage)) / 100) * width;
  return { marker: isRTL ? -way * 0.85 : way * 0.78, fill: way * (percentage < 15 ? 1.15 : 0.95) };
}
