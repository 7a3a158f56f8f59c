import { dateText, localDay, momentOf } from "../clock";
import type { Call } from "../http";
import type { Country } from "../words";

const minute = 60_000;
const hour = 60 * minute;
const day = 24 * hour;

/**
 * When the current round of a deal ends. Rounds last so many hours and follow each other from midnight on; one that
 * is about to end counts as over, so that nobody opens a page whose clock stands at zero.
 */
export function roundEnd(hours: number, country: Country, now = Date.now()): number {
  const length = hours * hour;
  const midnight = momentOf(`${localDay(country, now)}T00:00`, country);
  const end = midnight + (Math.floor((now - midnight) / length) + 1) * length;
  return end - now < 5 * minute ? end + length : end;
}

export const isoTime = (time: number): string => new Date(time).toISOString();

const words = { en: ["today", "tomorrow"], ar: ["اليوم", "غدًا"] };

type Asker = Pick<Call, "country" | "language">;

/** "tomorrow", or "Sat, Jan 4" where no other `parts` are asked for. */
export function dayOf(
  time: number,
  asker: Asker,
  parts: Intl.DateTimeFormatOptions = { weekday: "short", day: "numeric", month: "short" },
): string {
  const dateOf = (moment: number) => Date.parse(localDay(asker.country, moment));
  const days = (dateOf(time) - dateOf(Date.now())) / day;
  return words[asker.language][days] ?? dateText(time, asker, parts);
}

/** The same for a day that is so many days away. */
export const dayIn = (days: number, asker: Asker): string => dayOf(Date.now() + days * day, asker);
