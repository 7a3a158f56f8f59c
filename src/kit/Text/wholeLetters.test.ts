/*
 * Checks when wholeLetters gives a text room below and when it leaves the style alone. The tests
 * pass a style with a line limit, under a chosen reading direction, and compare what comes back.
 * Changed styles are matched by their numbers, unchanged ones with toBe, so even an equal copy
 * would fail.
 */
import { Dimensions, I18nManager } from "react-native";
import { afterEach, expect, test, vi } from "vitest";
import { wholeLetters } from "./wholeLetters";

// The direction and the window's font scale are shared by the whole module, so a value left behind
// would change the next test.
afterEach(() => {
  I18nManager.isRTL = false;
  vi.restoreAllMocks();
});

const name = { fontSize: 13, lineHeight: 18, minHeight: 36, marginVertical: 4 };

// The later font size of 13 wins over 20: 0.94 * 13 - 18 / 2 = 3.22, rounded up to 4. The margin
// gives those 4 back, and the minimum height grows from 36 to 40.
test("Arabic texts that end after some lines have room for their dots, and keep their size", () => {
  I18nManager.isRTL = true;
  const style = wholeLetters({ style: [{ fontSize: 20 }, name], numberOfLines: 2 });
  expect(style).toMatchObject({ paddingBottom: 4, marginBottom: 0, minHeight: 40 });
});

test("so have Arabic names in an English app", () => {
  const props = { style: name, numberOfLines: 1 };
  expect(wholeLetters({ ...props, children: "سارة العتيبي" })).toMatchObject({ paddingBottom: 4 });
  expect(wholeLetters({ ...props, children: "Sara" })).toBe(name);
});

// The scale is applied before rounding: 3.22 * 2 = 6.44 becomes 7, not 8.
test("larger texts have more room", () => {
  I18nManager.isRTL = true;
  vi.spyOn(Dimensions, "get").mockReturnValue({ ...Dimensions.get("window"), fontScale: 2 });
  expect(wholeLetters({ style: name, numberOfLines: 2 })).toMatchObject({ paddingBottom: 7 });
});

// Each row leaves by another early return. With a line height of 26 the need is 12.22 - 13, below
// zero; a padding of 8 already covers the 4 that are needed.
test.each([
  ["an English text", { style: name, numberOfLines: 2 }, false],
  ["a text that never ends early", { style: name }, true],
  ["a text with room in its lines", { style: { ...name, lineHeight: 26 }, numberOfLines: 1 }, true],
  ["a text with room beneath", { style: { ...name, padding: 8 }, numberOfLines: 1 }, true],
])("%s stays as it is", (_, props, isRTL) => {
  I18nManager.isRTL = isRTL;
  expect(wholeLetters(props)).toBe(props.style);
});
