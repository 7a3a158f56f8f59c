/*
 * Turns the window's range of rows into a list of items, each with the share of its row that
 * shows.
 */
import type { ListWindow } from "./ListWindow";
import { keyOf } from "./rows";
import type { SeenRow } from "./Viewability";

/** Every item of which something is on the screen. */
export function seenRows<Item>(
  window: ListWindow,
  rows: readonly (readonly Item[])[],
  columns: number,
  keyExtractor: (item: Item, index: number) => string = keyOf,
): SeenRow<Item>[] {
  const { sizes, view } = window;
  // Rows are measured from the start of the first one, so the lead before them is taken off the
  // scroll offset.
  const top = window.offset - window.lead;
  const { first, end } = window.seen;
  const seen: SeenRow<Item>[] = [];
  for (let row = first; row < end; row++) {
    const length = sizes.measuredLength(row);
    // A row without a measured length can't be judged yet, and a length of 0 would divide by zero
    // below.
    if (!length) continue;
    const start = sizes.start(row);
    const shown = Math.min(start + length, top + view) - Math.max(start, top);
    // The share is of the row or of the view, whichever is shorter. A row of 800 that fills a view
    // of 600 counts as 100 percent, not 75.
    const percent = (100 * Math.max(0, shown)) / Math.min(length, view);
    if (percent === 0) continue;
    // The items of one row lie side by side and share its percentage.
    for (const [column, item] of (rows[row] ?? []).entries()) {
      const index = row * columns + column;
      seen.push({ item, index, key: keyExtractor(item, index), percent });
    }
  }
  return seen;
}
