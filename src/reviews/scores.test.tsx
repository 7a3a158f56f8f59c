/*
 * Pins down how ratings turn into colours, names, a stored language and drawn stars. A fresh fake
 * platform is provided before each case, so nothing stored by one reaches the next. The colour,
 * name and language tables call `ReviewUtil` directly, while the last two render a component and
 * read its DOM.
 */
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { show } from "../../shell/testing/showScreen";
import { ThemeManager } from "../theme/ThemeManager";
import { ProductRating } from "./ProductRating";
import { ReviewUtil } from "./ReviewUtil";
import { StarsRating } from "./StarsRating";

beforeEach(() => providePlatform(fakePlatform()));

// The kind sets the scale: 5.1 is beyond a rating and gray, yet 50 is a performance and orange. A
// numeric string counts as its number, and a missing score is gray.
test.each([
  [0, "rating", "#F36C32"],
  [2.9, "rating", "#F36C32"],
  [3.5, "rating", "orange"],
  [4.4, "rating", "#82AE04"],
  [5, "rating", "#38AE04"],
  [5.1, "rating", "gray"],
  ["4.4" as never, "rating", "#82AE04"],
  [undefined, "rating", "gray"],
  [49, "performance", "#F36C32"],
  [50, "performance", "orange"],
  [101, "performance", "gray"],
] as const)("a score of %s in %s is %s", (score, kind, colour) => {
  const { zarnSystemOrange, grayColor } = ThemeManager.colors;
  // A hex code is no key of this record, so `??` passes it through as it is.
  const expected = { orange: zarnSystemOrange(), gray: grayColor() }[colour as string] ?? colour;
  expect(ReviewUtil.reviewColor(score, kind)).toBe(expected);
});

test.each([
  ["sara", "khan", "Sara K."],
  ["sara", "", "Sara ."],
  [undefined, null, " ."],
])("%s %s writes as %s", (first, last, name) => {
  expect(ReviewUtil.displayName(first, last)).toBe(name);
});

test.each([undefined, "", "{", '""'])("with %j stored, reviews of all languages are read", async (stored) => {
  const phone = fakePlatform();
  if (stored !== undefined) phone.storage.items.set(ReviewUtil.languageKey, stored);
  providePlatform(phone);
  expect(await ReviewUtil.getPreferredLanguage()).toBe("xx");
});

// A count of 0 only drops the brackets, but a rating of 0 empties the pill, even as the truthy
// string "0.0".
test.each([
  [{ rating: 3.55, count: 1200 }, "3.55(1.2K)"],
  [{ rating: 3.55, count: "1,200" as never }, "3.55(1.2K)"],
  [{ rating: 3.55, count: 0 }, "3.55"],
  [{ rating: 3.55, count: 9, hideRatingCount: true }, "3.55"],
  [{ rating: "4.0", count: 9 }, "4.0(9)"],
  [{ rating: 0, count: 9 }, ""],
  [{ rating: "0.0", count: 9 }, ""],
])("a pill of %j reads %j", async (pill, text) => {
  expect((await show(<ProductRating {...pill} />)).container.textContent).toBe(text);
});

test.each([
  [3.6, ["8px"]],
  [4, []],
  [null, []],
])("of a score of %s, %j of a star is left over", async (rating, widths) => {
  const { container } = await show(<StarsRating rating={rating} />);
  // Elements with equal sizes, or with none set inline, drop out, which leaves the piece of a
  // star: 8px for 3.6, nothing for a whole or missing score.
  const parts = [...container.querySelectorAll<HTMLElement>("div")].filter(
    ({ style }) => style.width !== style.height,
  );
  expect(parts.map(({ style }) => style.width)).toEqual(widths);
});
