/*
 * Collects the text tables and the raw source of the app, and checks them against each other
 * without running the app. Both globs are resolved when the tests are built, so a new table or
 * source takes part as soon as its path matches. Each test gathers a list of readable offences and
 * compares it with an empty one, so a failure names all of them at once.
 */
import { expect, test } from "vitest";
import type { Text, Texts } from "./Texts";

/**
 * The excluded module exports a list of tables under the same name `texts`, so it would not fit
 * the pairs of file and table built here.
 */
const tables = Object.entries(
  import.meta.glob<{ texts: Texts }>(
    ["../../{src,marketplaces}/**/{texts,coreTexts}.ts", "!../app/texts.ts"],
    { eager: true },
  ),
).map(([file, { texts }]) => [file, texts] as const);

const sources = Object.entries(
  import.meta.glob<string>(["../../{src,marketplaces}/**/*.{ts,tsx}", "!../../**/*.test.{ts,tsx}"], {
    eager: true,
    query: "?raw",
    import: "default",
  }),
);

/**
 * Every plural form must be in Arabic, while values are compared on the `other` form, which
 * `translate` falls back to. Sorting without duplicates lets a translation reorder or repeat its
 * values.
 */
const forms = (text: Text): string[] => (typeof text === "string" ? [text] : Object.values(text));
const full = (text: Text): string => (typeof text === "string" ? text : text.other);
const valuesIn = (text: string): string[] => [...new Set(text.match(/%\{\w+\}/g))].sort();

/** The literal keys of `I18n.t("a")` and `I18n.t(isNew ? "a" : "b")`. */
function keysIn(source: string): string[] {
  // The capture ends at the first comma or bracket, so the values after a key are not read. A
  // string compared in a condition is passed over: `kind === "x" ? "a" : "b"` yields a and b. Keys
  // that are computed go unchecked.
  return [...source.matchAll(/\bI18n\.t\(\s*([^,)]*)/g)].flatMap(([, key = ""]) =>
    [...key.matchAll(/(?:^|[?:|])\s*"([^"]+)"/g)].map(([, literal = ""]) => literal),
  );
}

test("every text that the app asks for is in a table", () => {
  const known = new Set(tables.flatMap(([, texts]) => Object.keys(texts)));
  const missing = sources.flatMap(([file, source]) =>
    keysIn(source)
      .filter((key) => !known.has(key))
      .map((key) => `${key} in ${file}`),
  );
  expect(missing).toEqual([]);
});

test("no two tables differ on a key", () => {
  // A key is reported even where both texts are equal. The latest file becomes the owner, so a
  // third table is reported against the second.
  const owners = new Map<string, string>();
  const twice = tables.flatMap(([file, texts]) =>
    Object.keys(texts).flatMap((key) => {
      const owner = owners.get(key);
      owners.set(key, file);
      return owner ? [`${key} in ${owner} and ${file}`] : [];
    }),
  );
  expect(twice).toEqual([]);
});

test("every text speaks Arabic, and names the same values in both languages", () => {
  const wrong = tables.flatMap(([file, texts]) =>
    Object.entries(texts)
      .filter(
        ([, [english, arabic]]) =>
          forms(arabic).some((text) => /[a-z]/i.test(full(english)) && !/[\u0600-\u06ff]/.test(text)) ||
          valuesIn(full(english)).join() !== valuesIn(full(arabic)).join(),
      )
      .map(([key]) => `${key} in ${file}`),
  );
  expect(wrong).toEqual([]);
});
