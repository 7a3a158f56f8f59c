import dayjs from "dayjs";
import { useReducer } from "react";
import { FlurraDealUtil } from "../catalog/FlurraDealUtil";
import { useVisibleEffect } from "../navigation/useVisibleEffect";
import { longestTimer } from "../utils/longestTimer";

/** Whether a deal is still to begin; it opens at its time, while the customer looks on. */
export function useFlurraDealIsLocked(start?: string, gross?: number, net?: number): boolean {
  const isLocked = FlurraDealUtil.isLocked(start, gross, net);
  const [round, lookAgain] = useReducer((count: number) => count + 1, 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a long wait takes several rounds
  useVisibleEffect(() => {
    if (!isLocked) return;
    const timer = setTimeout(lookAgain, Math.min(dayjs(start).diff() + 1, longestTimer));
    return () => clearTimeout(timer);
  }, [isLocked, start, round]);
  return isLocked;
}
