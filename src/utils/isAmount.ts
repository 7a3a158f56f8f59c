import { toAmount } from "./toAmount";

/** Servers may leave an amount out, or empty: that isn't 0. */
export const isAmount = (value: unknown): boolean => toAmount(value) !== undefined;
