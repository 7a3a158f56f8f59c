/*
 * Pins down how days, times and slots read in English and Arabic. The clock is fixed and the
 * locale reset before each test, because the results depend on both, and so do the keys under
 * which the formatter remembers them.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { texts } from "../../src/app/texts";
import { I18n } from "../../src/i18n/I18n";
import { FoodDateUtil } from "./FoodDateUtil";

beforeEach(() => {
  // Months count from 0, so this is 4 March 2026 at 10:00, a Wednesday.
  vi.useFakeTimers({ now: new Date(2026, 2, 4, 10) });
  I18n.configure(...texts);
  I18n._selectedLocale = "en-ae";
});
afterEach(() => vi.useRealTimers());

test.each([
  ["today", ["2026-03-04T13:30:00"], "Today Mar 4", "اليوم 4 مارس"],
  [
    "another day with its time",
    ["2026-03-05T13:30:00", true],
    "Thu Mar 5 | 01:30 PM",
    "خميس 5 مارس | 01:30 م",
  ],
  [
    "noon, in a slot",
    ["2026-03-05T12:00", true, 30],
    "Thu Mar 5 | 12:00 - 12:30 PM",
    "خميس 5 مارس | 12:00 - 12:30 م",
  ],
  ["another year", ["2027-01-02"], "Sat Jan 2, 2027", "سبت 2 يناير, 2027"],
] as const)("%s reads well in both languages", (_, [date, withTime, minutes], english, arabic) => {
  expect(FoodDateUtil.formatShortDate(date, withTime, minutes)).toBe(english);
  I18n._selectedLocale = "ar-ae";
  // The same values again: a result remembered without its language would come back in English.
  expect(FoodDateUtil.formatShortDate(date, withTime, minutes)).toBe(arabic);
});

test("today is no longer called so tomorrow", () => {
  expect(FoodDateUtil.formatShortDate("2026-03-04")).toBe("Today Mar 4");
  // One minute past midnight is enough, since the remembered key begins with the current day.
  vi.setSystemTime(new Date(2026, 2, 5, 0, 1));
  expect(FoodDateUtil.formatShortDate("2026-03-04")).toBe("Wed Mar 4");
});

test("a slot has a label and the local time that it begins at", () => {
  const slot = { timeRange: "01:30 - 02:00 PM", value: "2026-03-04T13:30:00" };
  expect(FoodDateUtil.formatTimeRange("2026-03-04", "13:30", 30)).toEqual(slot);
  I18n._selectedLocale = "ar-ae";
  expect(FoodDateUtil.formatTimeRange("2026-03-04", "13:30", 30).timeRange).toBe("01:30 - 02:00 م");
  // Only digits change: "٣" is 0x663, and less 0x660 that leaves 3. The marker stays Arabic.
  expect(FoodDateUtil.arToEnDigits("٠١:٣٠ م")).toBe("01:30 م");
});
