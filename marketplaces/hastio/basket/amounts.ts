import { leftToRight } from "../../../src/utils/leftToRight";

/** An amount may be missing, or be none. */
export const amountOf = (value: unknown): number => Number(value) || 0;

/** Sums of amounts such as -12.3, -5.1 and -7.2 are right only in cents. */
export const inCents = (value: unknown): number => Math.round(amountOf(value) * 100) || 0;

/** "AED 12", in the basket's own currency. */
export const inCurrency = (currencyCode: string | undefined, amount: number | string): string =>
  leftToRight(`${currencyCode || "AED"} ${amount}`);
