import { presentTexts } from "../../../../src/utils/presentTexts";
import { FoodDateUtil } from "../../FoodUtils";

export interface SlotOption {
  label: string;
  /** When the slot begins, as local time without a zone. */
  value: string;
}

/** The slots of each day, by what the customer reads for the day. */
export function convertTimeRanges(
  slots: Readonly<Record<string, readonly string[] | null>> | null | undefined,
  slotSize: number,
): Map<string, SlotOption[]> {
  return new Map(
    Object.entries(slots ?? {}).map(([day, times]) => [
      FoodDateUtil.formatShortDate(day),
      presentTexts(times).map((time) => {
        const { timeRange, value } = FoodDateUtil.formatTimeRange(day, time, slotSize);
        return { label: timeRange, value };
      }),
    ]),
  );
}
