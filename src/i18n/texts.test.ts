/*
 * Checks the joined list of tables that the app exports, where `coreTexts.test.ts` finds the
 * tables by their paths. The tables are flattened into pairs of key and text, not merged into one
 * object, because a merge would silently drop the duplicates that the second test looks for.
 * Sources are read as plain strings and searched for literal keys.
 */
import { expect, test } from "vitest";
import { texts as tables } from "../app/texts";
import type { Text } from "./Texts";

const texts = tables.flatMap((table) => Object.entries(table));

const sources = import.meta.glob<string>(
  ["../../{src,marketplaces}/**/*.{ts,tsx}", "!../../**/*.test.{ts,tsx}"],
  { eager: true, query: "?raw", import: "default" },
);

const forms = (text: Text): string[] => (typeof text === "string" ? [text] : Object.values(text));
const full = (text: Text): string => (typeof text === "string" ? text : text.other);
/**
 * `match` gives null for a text without values, and a Set made of null is empty, so such texts
 * compare as equal.
 */
const valuesIn = (text: string): string[] => [...new Set(text.match(/%\{\w+\}/g))].sort();

/**
 * Placeholders go first, since the name in `%{count}` has Latin letters itself: a text of nothing
 * but values needs no Arabic script.
 */
const hasWords = (text: string) => /[a-z]/i.test(text.replace(/%\{\w+\}/g, ""));

/** The literal keys of `I18n.t("a")` and `I18n.t(isNew ? "a" : "b")`. */
function keysIn(source: string): string[] {
  return [...source.matchAll(/\bI18n\.t\(\s*([^,)]*)/g)].flatMap(([, key = ""]) =>
    [...key.matchAll(/(?:^|[?:|])\s*"([^"]+)"/g)].map(([, literal = ""]) => literal),
  );
}

test("every text that the app asks for is there", () => {
  const known = new Set(texts.map(([key]) => key));
  const missing = Object.entries(sources).flatMap(([file, source]) =>
    keysIn(source)
      .filter((key) => !known.has(key))
      .map((key) => `${key} in ${file}`),
  );
  expect(missing).toEqual([]);
});

test("no key stands in two tables", () => {
  const keys = texts.map(([key]) => key);
  // `indexOf` finds the first place of a key, so each later occurrence is listed.
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
});

test("every text speaks Arabic, and names the same values in both languages", () => {
  // A third entry with other wordings is not looked at here.
  const wrong = texts.filter(
    ([, [english, arabic]]) =>
      forms(arabic).some((text) => hasWords(full(english)) && !/[\u0600-\u06ff]/.test(text)) ||
      valuesIn(full(english)).join() !== valuesIn(full(arabic)).join(),
  );
  expect(wrong.map(([key]) => key)).toEqual([]);
});
