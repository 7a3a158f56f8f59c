import { dateText, momentOf } from "../../../clock";
import type { Call } from "../../../http";

const length = 86_400_000;

/** Days are texts such as "2026-12-25". */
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

type Asker = Pick<Call, "country" | "language">;

const say = (parts: Intl.DateTimeFormatOptions) => (day: string, asker: Asker) =>
  dateText(momentOf(`${day}T12:00`, asker.country), asker, parts);
/** "Thursday". */
export const dayName = say({ weekday: "long" });
/** "Thu, Dec 24". */
export const dayText = say({ weekday: "short", day: "numeric", month: "short" });

/** "Thu", or in Arabic the name without its article: seven of them stand in a row. */
export const shortName = (day: string, asker: Asker): string =>
  say({ weekday: "short" })(day, asker).replace(/^ال/, "");
