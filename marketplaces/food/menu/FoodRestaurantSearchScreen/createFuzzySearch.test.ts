/*
 * Runs queries against a handful of dishes and compares the names found, in order. The cases cover
 * beginnings of words, typing errors, word order, accents and Arabic spelling, as well as queries
 * that must find nothing.
 */
import { expect, test } from "vitest";
import { createFuzzySearch } from "./createFuzzySearch";

const dishes = [
  { name: "Penne arrabbiata", about: "With chilli and basil" },
  { name: "Margherita", about: "Tomato, mozzarella, basil" },
  { name: "Basil lemonade" },
  { name: "Crème brûlée" },
  { name: "سلطة الفتّوش" },
  { name: "أرز بالخضار" },
];
const search = createFuzzySearch<(typeof dishes)[number]>(dishes, [
  { read: ({ name }) => name, weight: 2 },
  { read: ({ about }) => about, weight: 1 },
]);
/**
 * The same limit as on the search screen, so the cases show what a customer would see.
 */
const found = (query: string) =>
  search(query)
    .filter(({ score }) => score <= 0.3)
    .map(({ item }) => item.name);

// "basil" scores 0 in a name and 0.1 in a description; the two equal descriptions keep the order
// of the dishes. "margarita" is two letters off, which gives 0.05 + 2/9, about 0.27, just within
// the limit.
test.each([
  ["what has just been begun", "marg", ["Margherita"]],
  ["a typing error", "margarita", ["Margherita"]],
  ["words in any order", "arrabbiata penne", ["Penne arrabbiata"]],
  ["names before descriptions", "basil", ["Basil lemonade", "Penne arrabbiata", "Margherita"]],
  ["letters without their marks", "creme", ["Crème brûlée"]],
  ["Arabic as it is typed in a hurry", "سلطه الفتوش", ["سلطة الفتّوش"]],
  ["Arabic without its hamza", "ارز", ["أرز بالخضار"]],
  ["nothing that is merely somewhat alike", "burger", []],
  ["nothing for blanks", "  ", []],
])("finds %s", (_, query, names) => {
  expect(found(query)).toEqual(names);
});

// A whole word is needed for this: "marg" alone would score 0.05.
test("a perfect match scores 0", () => {
  expect(search("Margherita")[0]).toEqual({ item: dishes[1], score: 0 });
});
