import { leftToRight } from "../../../src/utils/leftToRight";

/** An amount may be missing, or be none. */
export const amountOf = (value: unknown): number => Number(value) || 0;

/** Sums of amounts such as -12.3, -5.1 and -7.2 are right only in cents. */
export const inCents = (value: unknown): number => Math.round(amountOf(value) * 100) || 0;

/** Servers may leave an amount out, or empty: that isn't 0. */
export const isKnown = (amount: unknown): boolean => Number.isFinite(Number.parseFloat(String(amount)));

/** "AED 12", in the basket's own currency, and nothing for an amount that isn't known. */
export const inCurrency = (currencyCode: string | undefined, amount: number | string | undefined): string =>
  isKnown(amount) ? leftToRight(`${currencyCode || "AED"} ${amount}`) : "";
