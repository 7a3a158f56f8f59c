import dayjs from "dayjs";
import { useReducer } from "react";
import { FlurraDealUtil } from "../../catalog/FlurraDealUtil";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import type { OfferData } from "../ProductDetailData";

const longestTimer = 2 ** 31 - 1;

/** Whether the offer's deal is still to begin; it opens at its time, while the customer looks on. */
export function useFlurraDealIsLocked(offer?: OfferData): boolean {
  const { deal_starts: start, deal_stock_gross, deal_stock_net } = offer ?? {};
  const isLocked = FlurraDealUtil.isLocked(start, deal_stock_gross, deal_stock_net);
  const [round, lookAgain] = useReducer((count: number) => count + 1, 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a long wait takes several rounds
  useVisibleEffect(() => {
    if (!isLocked) return;
    const timer = setTimeout(lookAgain, Math.min(dayjs(start).diff() + 1, longestTimer));
    return () => clearTimeout(timer);
  }, [isLocked, start, round]);
  return isLocked;
}
