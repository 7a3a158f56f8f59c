/** The first of each kind before the second of any, or a list would show one thing over and over. */
export function mixed<Item>(sorted: readonly Item[], kindOf: (item: Item) => string): Item[] {
  const seen = new Map<string, number>();
  const rounds: Item[][] = [];
  for (const item of sorted) {
    const kind = kindOf(item);
    const round = seen.get(kind) ?? 0;
    seen.set(kind, round + 1);
    rounds[round] ??= [];
    rounds[round].push(item);
  }
  return rounds.flat();
}
