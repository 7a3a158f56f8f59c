/*
 * Works out what a date wheel offers and which date results when one part of it is turned.
 * `columns` turns a date, a mode and two limits into lists of numbers with their texts, and
 * `withPart` goes the other way, from one chosen number back to a date. Months count from 0 in
 * both, as in `Date`, and all parts are read in local time.
 */
import { phoneLocale } from "../say";

export type Unit = "day" | "month" | "year" | "hour" | "minute";

export interface Column {
  unit: Unit;
  /** The numbers to choose from, within the limits. */
  numbers: readonly number[];
  texts: readonly string[];
}

/**
 * Both ends belong to the list: 3 to 5 gives 3, 4, 5. An end before the start gives an empty list.
 */
const range = (from: number, to: number) =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, index) => from + index);

export const partOf = (date: Date, unit: Unit): number =>
  ({
    day: date.getDate(),
    month: date.getMonth(),
    year: date.getFullYear(),
    hour: date.getHours(),
    minute: date.getMinutes(),
  })[unit];

function clamp(date: Date, minimum?: Date, maximum?: Date): Date {
  if (minimum && date < minimum) return minimum;
  return maximum && date > maximum ? maximum : date;
}

/** The date with one part replaced; a day that the new month lacks becomes its last. */
export function withPart(date: Date, unit: Unit, number: number, minimum?: Date, maximum?: Date): Date {
  const part = (one: Unit) => (one === unit ? number : partOf(date, one));
  // Day 0 of the next month is the last day of this one. Turning 31 January 2027 to month 1 gives
  // 28 here, where `Date` would otherwise run over into March.
  const lastDay = new Date(part("year"), part("month") + 1, 0).getDate();
  const day = Math.min(part("day"), lastDay);
  return clamp(new Date(part("year"), part("month"), day, part("hour"), part("minute")), minimum, maximum);
}

export function columns(
  date: Date,
  mode: "date" | "time" | "datetime",
  // The same whatever date is chosen: a list of years that moves shows one year and takes another.
  minimum = new Date(1900, 0, 1),
  maximum = new Date(2100, 11, 31, 23, 59),
): Column[] {
  const monthName = new Intl.DateTimeFormat(phoneLocale(), { month: "long" });
  const [year, month] = [date.getFullYear(), date.getMonth()];
  // A limit shortens a column only at its edge: with a minimum of 10 February, that February
  // starts at 10 and the March after it at 1.
  const inFirstYear = year === minimum.getFullYear();
  const inLastYear = year === maximum.getFullYear();
  const inFirstMonth = inFirstYear && month === minimum.getMonth();
  const inLastMonth = inLastYear && month === maximum.getMonth();
  const column = (unit: Unit, from: number, to: number, text: (value: number) => string = String): Column => {
    const numbers = range(from, to);
    return { unit, numbers, texts: numbers.map(text) };
  };
  const twoDigits = (value: number) => String(value).padStart(2, "0");
  const dateColumns = [
    column(
      "day",
      inFirstMonth ? minimum.getDate() : 1,
      inLastMonth ? maximum.getDate() : new Date(year, month + 1, 0).getDate(),
    ),
    column("month", inFirstYear ? minimum.getMonth() : 0, inLastYear ? maximum.getMonth() : 11, (value) =>
      monthName.format(new Date(2000, value, 1)),
    ),
    column("year", minimum.getFullYear(), maximum.getFullYear()),
  ];
  // Hours and minutes are offered in full even on the day of a limit; `withPart` clamps the result
  // when it is given the limits.
  const timeColumns = [column("hour", 0, 23, twoDigits), column("minute", 0, 59, twoDigits)];
  return [...(mode === "time" ? [] : dateColumns), ...(mode === "date" ? [] : timeColumns)];
}
