/*
 * Works out the stretch between two reward targets and the share of it already spent, finding the
 * next tier in the list by its credits.
 */
import { amountOf } from "../../../../src/utils/amountOf";
import { present } from "../../../../src/utils/present";
import { toAmount } from "../../../../src/utils/toAmount";
import type { MonthSpending } from "../DailySpendings";

/** How far the customer is between the last reward and the next, from 0 to 1. */
export function spendingProgress({ spending, nextTier, tiers: sent }: MonthSpending) {
  const tiers = present(sent);
  const target = amountOf(nextTier?.targetSpending);
  const index = tiers.findIndex(({ credits }) => toAmount(credits) === toAmount(nextTier?.credits));
  const targetOf = (at: number) => toAmount(tiers[at]?.targetSpending);
  // The first tier, or one that isn't in the list, counts from 0.
  const start = index >= 1 ? (targetOf(index - 1) ?? 0) : 0;
  const end = (index >= 1 ? targetOf(index) : undefined) ?? targetOf(0) ?? 0;
  const way = target - start;
  // With targets of 100 and 300, the second being next, 150 spent gives (150 - 100) / 200 = 0.25.
  // No target or no way to go gives 0, which avoids dividing by zero.
  const share = target === 0 || way === 0 ? 0 : (amountOf(spending) - start) / way;
  return { start, end, progress: Math.min(1, Math.max(0, share)) };
}
