/*
 * Holds the English and Arabic wording for claims, with the terms and timings that go with it.
 * Claims store the keys, not the words.
 */
import type { Words } from "../words";

/**
 * A new claim must name one of these keys. "power" is also used by the sample claims, so renaming
 * it would leave them without a reason text.
 */
export const reasons: Record<string, Words> = {
  power: { en: "It doesn't turn on any more", ar: "لم يعد يعمل" },
  battery: { en: "The battery is weak", ar: "البطارية ضعيفة" },
  screen: { en: "The screen or a part is broken", ar: "الشاشة أو أحد الأجزاء معطل" },
  other: { en: "Something else", ar: "أمر آخر" },
};

/** What a warranty offers, and for how many days. */
export const claimTypes: Record<string, { name: Words; days: number }> = {
  repair: { name: { en: "Repair", ar: "إصلاح" }, days: 365 },
  replacement: { name: { en: "Replacement", ar: "استبدال" }, days: 180 },
};

/** After how many minutes; here a day passes quickly. */
export const statuses: readonly [minutes: number, name: Words][] = [
  [0, { en: "We're looking at it", ar: "قيد المراجعة" }],
  [2, { en: "Approved, a driver picks it up", ar: "تمت الموافقة وسيستلمه المندوب" }],
  [10, { en: "In the workshop", ar: "في مركز الصيانة" }],
  [60, { en: "Done and back with you", ar: "اكتمل وعاد إليك" }],
];
