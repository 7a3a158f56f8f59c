import { useState } from "react";
import type { DailySubscriptionDay } from "./DailySubscriptionData";

/**
 * The date whose deliveries are shown. An answer with other days keeps it where it still has it, and otherwise begins
 * with the first day that has any; until then any date can be chosen, also one without a record.
 */
export function useSelectedDay(answer: object, days: readonly DailySubscriptionDay[]) {
  const [selection, setSelection] = useState<{ answer?: object; date: string }>({ date: "" });
  let { date } = selection;
  if (selection.answer !== answer) {
    const known = days.find(({ deliveryDate }) => deliveryDate === date);
    const next = known ?? days.find(({ count = 0 }) => count > 0);
    date = next?.deliveryDate ?? "";
    setSelection({ answer, date });
  }
  return [date, (next: string) => setSelection({ answer, date: next })] as const;
}
