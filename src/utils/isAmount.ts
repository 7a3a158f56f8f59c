import { toNumber } from "./toNumber";

/** Servers may leave an amount out, or empty: that isn't 0. */
export const isAmount = (value: unknown): boolean => Number.isFinite(toNumber(value));
