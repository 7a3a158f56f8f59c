/*
 * Keeps frequency, quantity and days as one state and translates between it and the server's form
 * of a subscription. `storedChoice` reads that form, `toRequest` writes it, and the setters change
 * the state in between.
 */
import { useState } from "react";
import { names } from "../../../../../src/store/names";
import type { DailySubscriptionInfo, DailySubscriptionRequest } from "../DailySubscriptionData";
import { DailySubscriptionUtil } from "../DailySubscriptionUtil";

export const Frequencies = names("EVERY_WEEK", "EVERY_TWO_WEEKS", "EVERY_MONTH");
export type Frequency = keyof typeof Frequencies;

const { WEEKLY, MONTHLY } = DailySubscriptionUtil.subType;

/**
 * No type means no subscription yet, which starts as weekly. For a weekly type an interval of 1 is
 * every week, and another one reads as every two weeks.
 */
function frequencyOf(subType: string | undefined, interval: number): Frequency {
  if (!subType) return Frequencies.EVERY_WEEK;
  if (subType === MONTHLY) return Frequencies.EVERY_MONTH;
  return interval === 1 ? Frequencies.EVERY_WEEK : Frequencies.EVERY_TWO_WEEKS;
}

function storedChoice(info: DailySubscriptionInfo) {
  const { days, interval } = DailySubscriptionUtil.getRhythm(info);
  return { frequency: frequencyOf(info.subType, interval), quantity: info.quantity ?? 1, days };
}

/** How often, on which days and how many. It begins with what is subscribed. */
export function useSubscriptionForm(info: DailySubscriptionInfo) {
  // Read on the first render only; a later `info` reaches the choice through `setFrequency`.
  const [choice, setChoice] = useState(() => storedChoice(info));
  const { frequency, quantity, days } = choice;
  return {
    ...choice,
    /** Days are chosen anew for each frequency; that of the subscription has its own again. */
    setFrequency(next: Frequency) {
      const stored = storedChoice(info);
      // Going back to the stored frequency restores its quantity and days, dropping unsaved edits.
      // Another one starts with 1 piece and no days.
      setChoice(next === stored.frequency ? stored : { frequency: next, quantity: 1, days: [] });
    },
    setQuantity: (next: number) => setChoice((last) => ({ ...last, quantity: next })),
    // A newly chosen day goes to the end, so the list keeps the order of tapping.
    toggleDay: (id: number) =>
      setChoice((last) => ({
        ...last,
        days: last.days.includes(id) ? last.days.filter((day) => day !== id) : [...last.days, id],
      })),
    // Every two weeks on days [1, 4] becomes { dy: [1, 4], nt: 2 } with the weekly type; monthly
    // days go under `dt` with an `nt` of 1.
    toRequest(offerCode?: string): DailySubscriptionRequest {
      const isMonthly = frequency === Frequencies.EVERY_MONTH;
      const nt = frequency === Frequencies.EVERY_TWO_WEEKS ? 2 : 1;
      return {
        offerCode,
        quantity,
        subData: isMonthly ? { dt: days, nt } : { dy: days, nt },
        subType: isMonthly ? MONTHLY : WEEKLY,
      };
    },
  };
}
