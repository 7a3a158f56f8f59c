import type { Language } from "../words";

const minute = 60_000;
const hour = 60 * minute;

/**
 * When the current round of a deal ends. Rounds last so many hours and follow each other without a gap; one that
 * is about to end counts as over, so that nobody opens a page whose clock stands at zero.
 */
export function roundEnd(hours: number, now = Date.now()): number {
  const length = hours * hour;
  const end = (Math.floor(now / length) + 1) * length;
  return end - now < 5 * minute ? end + length : end;
}

export const isoTime = (time: number): string => new Date(time).toISOString();

const words = { en: { today: "today", tomorrow: "tomorrow" }, ar: { today: "اليوم", tomorrow: "غدًا" } };

/** "tomorrow", or "Sat, 4 Jan", in the Gulf's own day. */
export function dayIn(days: number, language: Language, now = Date.now()): string {
  if (days < 2) return words[language][days === 0 ? "today" : "tomorrow"];
  return new Intl.DateTimeFormat(language === "ar" ? "ar-AE-u-nu-latn" : "en-GB", {
    weekday: "short",
    day: "numeric",
    month: "short",
    timeZone: "Asia/Dubai",
  }).format(now + days * 24 * hour);
}
