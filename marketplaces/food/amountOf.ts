import { toAmount } from "../../src/utils/toAmount";

/** An amount of a basket or an order: it may be a text, and one that is missing is none. */
export const amountOf = (amount: unknown): number => toAmount(amount) ?? 0;
