/** How much of a deal is left, in per cent. Never all of it: somebody is always quicker. */
export function getPercentLeft(gross: number, net: number): number {
  const percent = Math.round((net / gross) * 100);
  return Number.isNaN(percent) ? 0 : Math.min(99, percent);
}
