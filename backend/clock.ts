import { countries } from "./countries";
import type { Call } from "./http";
import type { Country } from "./words";

/** "2026-12-24 17:05:00" */
const clocks = Object.fromEntries(
  Object.entries(countries).map(([country, { timeZone }]) => [
    country,
    new Intl.DateTimeFormat("sv-SE", { dateStyle: "short", timeStyle: "medium", timeZone }),
  ]),
) as Record<Country, Intl.DateTimeFormat>;

/** What the clocks of a country show at a moment: "2026-12-24T17:05:00". */
export const localTime = (country: Country, moment = Date.now()): string =>
  clocks[country].format(moment).replace(" ", "T");

/** The day there: "2026-12-24". */
export const localDay = (country: Country, moment = Date.now()): string =>
  localTime(country, moment).slice(0, 10);

/** The other way round: the moment at which the clocks of a country show "2026-12-24T17:05". */
export function momentOf(time: string, country: Country): number {
  const wanted = Date.parse(`${time}Z`);
  const correct = (moment: number) => moment + wanted - Date.parse(`${localTime(country, moment)}Z`);
  // Egypt changes its clocks twice a year: the first answer may lie on the other side of that.
  return correct(correct(wanted));
}

/** Building one takes longer than all that it is asked for. */
const formats = new Map<string, Intl.DateTimeFormat>();

/**
 * "Dec 24, 2026" in the customer's country and language, written as the app itself writes dates. `parts` names others:
 * `{ weekday: "short", day: "numeric", month: "short" }` is "Thu, Dec 24".
 */
export function dateText(
  moment: number,
  { country, language }: Pick<Call, "country" | "language">,
  parts: Intl.DateTimeFormatOptions = { day: "numeric", month: "short", year: "numeric" },
): string {
  const key = JSON.stringify([country, language, parts]);
  const format =
    formats.get(key) ??
    new Intl.DateTimeFormat(language === "ar" ? "ar-AE-u-nu-latn" : "en-US", {
      ...parts,
      timeZone: countries[country].timeZone,
    });
  formats.set(key, format);
  return format.format(moment);
}
