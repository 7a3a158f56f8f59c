/*
 * Picks the plural form of a text for a language and count, then fills in its values.
 */
import { formatNumber } from "./formatNumber";
import type { Text } from "./Texts";

type Form = keyof Exclude<Text, string>;

/**
 * Hundreds don't matter from three on: 103 is "few" like 3, 111 is "many" like 11, and 100 or 102
 * is "other".
 */
function arabicPlural(count: number): Form {
  if (count === 0) return "zero";
  if (count === 1) return "one";
  if (count === 2) return "two";
  const rest = count % 100;
  if (rest >= 3 && rest <= 10) return "few";
  return Number.isInteger(count) && rest >= 11 ? "many" : "other";
}

const pluralForms: Record<string, (count: number) => Form> = {
  ar: arabicPlural,
  en: (count) => (count === 1 ? "one" : count === 0 ? "zero" : "other"),
};

/** A text with its values: its plural form follows the value `count`. A missing value leaves no trace. */
export function translate(text: Text, language: string, values: Record<string, unknown> = {}): string {
  // Without a count the number is NaN, which ends in "other", as does an unlisted language.
  const form = pluralForms[language]?.(Number(values.count)) ?? "other";
  const pattern = typeof text === "string" ? text : (text[form] ?? text.other);
  return pattern.replace(/%\{(\w+)\}/g, (_, name: string) => {
    const value = values[name] ?? "";
    // A numeric count of 1234 shows as "1,234"; other values stay as given.
    return name === "count" && typeof value === "number" ? formatNumber(value) : String(value);
  });
}
