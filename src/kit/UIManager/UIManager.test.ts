/*
 * Checks how top spacing is picked from styles and how font sizes follow the screen's width.
 */
import { expect, test } from "vitest";
import { ThemeManager } from "../../theme/ThemeManager";
import { UIManager } from "./UIManager";

test("the top offset adds the style's own top spacing, of which the last that is not zero counts", () => {
  const header = ThemeManager.metrics.contentTopOffset();
  expect(UIManager.contentTopOffset("header", 4, [{ padding: 10 }, { paddingVertical: 6 }])).toBe(
    header + 10,
  );
  expect(UIManager.contentTopOffset("header", 0, [{ paddingTop: 12 }, { paddingTop: 0 }])).toBe(header + 12);
  // A paddingTop of 0 doesn't count, so paddingVertical is taken.
  expect(UIManager.contentTopOffset("none", 0, { paddingTop: 0, paddingVertical: 6 })).toBe(6);
  expect(UIManager.contentTopOffset("none", undefined, [undefined, {}])).toBe(0);
});

// Sizes grow by width / 400, rounded down: 412 gives 30.9, so 30. From 600 on the factor stays
// 1.5.
test.each([
  [360, 30, 27],
  [412, 30, 30],
  [600, 30, 45],
  [834, 30, 45],
  [360, 18, 16],
])("at %i points wide, size %i becomes %i", (width, size, expected) => {
  window.innerWidth = width;
  window.dispatchEvent(new Event("resize"));
  expect(UIManager.relativeFontSize(size)).toBe(expected);
});
