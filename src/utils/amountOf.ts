import { toAmount } from "./toAmount";

/** An amount from the server for sums and comparisons: where there is none it is 0. */
export const amountOf = (amount: unknown): number => toAmount(amount) || 0;
