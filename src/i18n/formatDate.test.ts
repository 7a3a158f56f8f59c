/*
 * Checks `formatDate` in both languages from one table of cases: date, English pattern, English
 * result, Arabic result. Each case runs in English first and then switches the shared locale, so
 * the order inside the test matters.
 */
import { afterEach, expect, test } from "vitest";
import { formatDate } from "./formatDate";
import { I18n } from "./I18n";

// The locale is shared by all cases; without this reset the next one would start in Arabic.
afterEach(() => {
  I18n._selectedLocale = null;
});

/**
 * Without a time zone this is read as local time, so the hours hold on any machine.
 */
const noon = "2024-02-29T12:05:00";

test.each([
  [noon, undefined, "Feb 29, 2024", "29 فبراير 2024"],
  [noon, "Do MMM YYYY", "29th Feb 2024", "29 فبراير 2024"],
  [noon, "MMM D, YYYY [at] HH:mm", "Feb 29, 2024 at 12:05", "29 فبراير 2024 الساعة 12:05"],
  [noon, "MMM D, YYYY, hh:mm A", "Feb 29, 2024, 12:05 PM", "29 فبراير 2024، 12:05 م"],
  ["2024-02-09T12:05:00", "MMM DD, YYYY", "Feb 09, 2024", "09 فبراير 2024"],
  [new Date(2024, 11, 1), "dddd D/MM", "Sunday 1/12", "الأحد 1/12"],
  ["soon", undefined, "", ""],
  [undefined, undefined, "", ""],
])("%s as %s", (date, pattern, english, arabic) => {
  expect(formatDate(date, pattern)).toBe(english);
  I18n._selectedLocale = "ar-ae";
  expect(formatDate(date, pattern)).toBe(arabic);
});
