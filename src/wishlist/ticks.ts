/** The lists that are ticked, and those that were unticked since the sheet opened. */
export interface Ticks {
  ticked: readonly string[];
  unticked: readonly string[];
}

/** A list that holds the product twice is ticked once. */
export const ticksOf = (codes: readonly string[] = []): Ticks => ({
  ticked: [...new Set(codes)],
  unticked: [],
});

export function toggleTick({ ticked, unticked }: Ticks, code: string): Ticks {
  const without = (codes: readonly string[]) => codes.filter((one) => one !== code);
  return ticked.includes(code)
    ? { ticked: without(ticked), unticked: [...unticked, code] }
    : { ticked: [...ticked, code], unticked: without(unticked) };
}
