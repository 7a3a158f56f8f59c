import { type Account, accountOf } from "./accounts";
import { inShop } from "./cart/money";
import type { Call } from "./http";

const spent = new WeakMap<Account, number>();

/** A present from the shop, once. In hundredths. */
export const creditsLeft = (call: Call): number =>
  Math.max(0, inShop(20, call.country) - (spent.get(accountOf(call)) ?? 0));

export const spendCredits = (call: Call, sum: number): void => {
  const account = accountOf(call);
  spent.set(account, (spent.get(account) ?? 0) + sum);
};
