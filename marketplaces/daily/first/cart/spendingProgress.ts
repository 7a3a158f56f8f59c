import { isAmount } from "../../../../src/utils/isAmount";
import { present } from "../../../../src/utils/present";
import { toNumber } from "../../../../src/utils/toNumber";
import type { MonthSpending } from "../DailySpendings";

const numberOf = (value: unknown): number | undefined => (isAmount(value) ? toNumber(value) : undefined);

/** How far the customer is between the last reward and the next, from 0 to 1. */
export function spendingProgress({ spending, nextTier, tiers: sent }: MonthSpending) {
  const tiers = present(sent);
  const target = numberOf(nextTier?.targetSpending) ?? 0;
  const index = tiers.findIndex(({ credits }) => credits === nextTier?.credits);
  const targetOf = (at: number) => numberOf(tiers[at]?.targetSpending);
  const start = index >= 1 ? (targetOf(index - 1) ?? 0) : 0;
  const end = (index >= 1 ? targetOf(index) : undefined) ?? targetOf(0) ?? 0;
  const way = target - start;
  const share = target === 0 || way === 0 ? 0 : ((numberOf(spending) ?? 0) - start) / way;
  return { start, end, progress: Math.min(1, Math.max(0, share)) };
}
