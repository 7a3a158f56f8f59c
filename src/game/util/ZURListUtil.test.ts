/*
 * Checks the offsets that `getItemLayout` works out for a flat index over headers, rows and
 * footers. Each kind of element has its own height, so a wrong sum points to what was left out.
 */
import { expect, test } from "vitest";
import { ZURListUtil } from "./ZURListUtil";

const layoutOf = () =>
  ZURListUtil.getItemLayout<number, { data: number[] }>({
    getItemHeight: ({ item }) => item,
    getSeparatorHeight: () => 1,
    getSectionHeaderHeight: ({ sectionIndex }) => 20 + sectionIndex,
    getSectionFooterHeight: () => 5,
    getSectionSeparatorHeight: () => 2,
    getSectionEmptyViewHeight: () => 40,
    listHeaderHeight: () => 7,
  });

test("every element lies after all that stands before it", () => {
  const layout = layoutOf();
  // Nine indices: 4 for the first section, 2 for the empty one, 3 for the last. The first row lies
  // at 7 + 20 + 2 = 29, the second at 29 + 100 + 1 = 130.
  const sections = [{ data: [100, 200] }, { data: [] }, { data: [50] }];
  const places = Array.from({ length: 9 }, (_, index) => layout(sections, index));
  expect(places.map(({ offset, length }) => [offset, length])).toEqual([
    [7, 20],
    [29, 100],
    [130, 200],
    [330, 5],
    // No rows: the empty view lies between header and footer.
    [337, 21],
    [400, 5],
    [407, 22],
    [431, 50],
    [481, 5],
  ]);
});

// Index 2 is the footer: 7 + 20 + 2 + 100 = 129. The same layout repeats that for other sections;
// a new one gives 329.
test("a layout remembers; other sections need another", () => {
  const layout = layoutOf();
  expect(layout([{ data: [100] }], 2).offset).toBe(129);
  expect(layout([{ data: [300] }], 2).offset).toBe(129);
  expect(layoutOf()([{ data: [300] }], 2).offset).toBe(329);
});
