import { amountOf } from "../../../../../src/utils/amountOf";
import { toAmount } from "../../../../../src/utils/toAmount";
import type { MonthSpending, SpendingTier } from "../../DailySpendings";

type NextTier = MonthSpending["nextTier"];

const wholeTarget = ({ targetSpending }: SpendingTier) => Math.floor(amountOf(targetSpending));

/** What stands over the bar, and how far each is from its end, in per cent. */
export function getProgressBarLabelsFromTiers(tiers: readonly SpendingTier[]) {
  const labels = tiers.map(wholeTarget);
  const maximum = labels.at(-1) ?? 0;
  return { maximum, labels: labels.map((label) => ({ label, end: ((maximum - label) / maximum) * 100 })) };
}

/** One past the last where there is nothing more to reach. */
export function getNextUpgradableTierIndex(tiers: readonly SpendingTier[], nextTier: NextTier): number {
  return nextTier?.isUpgradable
    ? tiers.findIndex(({ credits }) => toAmount(credits) === toAmount(nextTier.credits))
    : tiers.length;
}

export const isCardUnlocked = ({ credits }: SpendingTier, nextTier: NextTier): boolean =>
  !nextTier?.isUpgradable || amountOf(credits) < amountOf(nextTier.credits);

/** Of the rewards that were earned only the last one stands out. */
export const isCardDisabled = (index: number, nextIndex: number): boolean => nextIndex - index > 1;
