/*
 * Converts between date texts and `Date` objects and finds the date a picker opens at. A missing,
 * empty or unreadable text becomes undefined, which then counts as no date or no limit.
 */
import dayjs from "dayjs";

export interface DateLimits {
  minimumDate?: string;
  maximumDate?: string;
}

/**
 * Writes the local calendar day. dayjs reads a text without a time as local, too, so "2024-02-05"
 * comes back unchanged.
 */
export const dateText = (date: Date): string => dayjs(date).format("YYYY-MM-DD");

export const readDate = (text?: string | null): Date | undefined => {
  const date = text ? dayjs(text) : undefined;
  return date?.isValid() ? date.toDate() : undefined;
};

/** Where a wheel or dialog starts: at a date that may be chosen. */
export function startDate(selected: string | null | undefined, limits: DateLimits): Date {
  const [minimum, maximum] = [readDate(limits.minimumDate), readDate(limits.maximumDate)];
  // With nothing chosen, no minimum and a maximum of 2010-12-31, this is the present moment, which
  // the last line then pulls back to the maximum.
  const start = readDate(selected) ?? minimum ?? new Date();
  if (minimum && start < minimum) return minimum;
  return maximum && start > maximum ? maximum : start;
}
