/*
 * Checks that the year column follows from the limits alone, so that choosing another date leaves
 * its numbers alone.
 */
import { expect, test } from "vitest";
import { columns } from "./dates";

const years = (date: Date) => columns(date, "date").find(({ unit }) => unit === "year")?.numbers;

test("the wheel of years stands still while it is turned", () => {
  expect(years(new Date(1986, 4, 1))).toEqual(years(new Date(2006, 4, 1)));
  expect(years(new Date())).toContain(1930);
});
