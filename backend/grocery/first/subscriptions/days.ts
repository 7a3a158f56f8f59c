import type { Language } from "../../../words";
import { dayFormat } from "../../slots";

const length = 86_400_000;

/** Days are texts such as "2026-12-25", by the Gulf's clocks. */
export const today = (now = Date.now()): string => dayFormat.format(now);

export const isDay = (value: unknown): value is string =>
  typeof value === "string" && /^\d{4}-\d\d-\d\d$/.test(value) && !Number.isNaN(Date.parse(value));

export const daysAfter = (day: string, count: number): string =>
  new Date(Date.parse(day) + count * length).toISOString().slice(0, 10);

export const daysBetween = (first: string, last: string): string[] =>
  Array.from({ length: Math.max(0, (Date.parse(last) - Date.parse(first)) / length + 1) }, (_, count) =>
    daysAfter(first, count),
  );

/** Monday is 0. */
export const weekdayOf = (day: string): number => (new Date(day).getUTCDay() + 6) % 7;

/** The weeks of a subscription are counted from Monday on. */
export const weekOf = (day: string): number => Math.floor((Date.parse(day) / length + 3) / 7);

/** The first and the last day of the month that is so many months after that of `day`. */
export function monthAfter(day: string, count: number): [first: string, last: string] {
  const [year, month] = [Number(day.slice(0, 4)), Number(day.slice(5, 7)) - 1 + count];
  const text = (date: number) => new Date(date).toISOString().slice(0, 10);
  return [text(Date.UTC(year, month, 1)), text(Date.UTC(year, month + 1, 0))];
}

const say = (options: Intl.DateTimeFormatOptions) => (day: string, language: Language) =>
  new Intl.DateTimeFormat(language === "ar" ? "ar-AE-u-nu-latn" : "en-GB", {
    ...options,
    timeZone: "UTC",
  }).format(Date.parse(day));

/** "Thursday". */
export const dayName = say({ weekday: "long" });
/** "Thu, 24 Dec". */
export const dayText = say({ weekday: "short", day: "numeric", month: "short" });

/** "Thu", or in Arabic the name without its article: seven of them stand in a row. */
export const shortName = (day: string, language: Language): string =>
  say({ weekday: "short" })(day, language).replace(/^ال/, "");
