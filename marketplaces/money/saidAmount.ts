import { toNumber } from "../../src/utils/toNumber";

/** An amount as the server says it. Where it says none there is none: 0 would be untrue. */
export function saidAmount(amount: number | string | null | undefined): number | undefined {
  const number = toNumber(amount);
  return Number.isFinite(number) ? number : undefined;
}
