/** Servers may leave an amount out, or empty: that isn't 0. */
export const isAmount = (value: unknown): boolean =>
  value != null && String(value).trim() !== "" && Number.isFinite(Number(value));
