/** A score with exactly one decimal; halves go up, also where binary fractions fall just short of them. */
export function getScoreRating(score?: number | null): string {
  return (Math.round(Number(((score ?? 0) * 10).toPrecision(12))) / 10).toFixed(1);
}
