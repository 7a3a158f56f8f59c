import { toAmount } from "../utils/toAmount";

/** A side's goals. Servers also write "" or -1 where there are none to tell yet: then there is nothing. */
export function goalsOf(score: unknown): number | undefined {
  const goals = toAmount(score);
  return goals !== undefined && goals >= 0 ? goals : undefined;
}
