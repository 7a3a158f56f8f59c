/*
 * Formats a date for reading, and gives an empty text where there is none or it can't be read.
 */
import dayjs from "dayjs";
import advancedFormat from "dayjs/plugin/advancedFormat";

/** For ordinals: "23rd". */
dayjs.extend(advancedFormat);

export function formatDate(date: string | number | Date | null | undefined, pattern = "MMM D, YYYY"): string {
  // dayjs(undefined) would be the present moment; null is invalid, so a missing date doesn't show
  // as today.
  const day = dayjs(date ?? null);
  return day.isValid() ? day.format(pattern) : "";
}
