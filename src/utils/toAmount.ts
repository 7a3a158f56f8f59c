import { isAmount } from "./isAmount";
import { toNumber } from "./toNumber";

/** An amount from the server as a number; nothing where there is none. */
export const toAmount = (amount: unknown): number | undefined =>
  isAmount(amount) ? toNumber(amount) : undefined;
