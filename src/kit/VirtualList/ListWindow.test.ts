/*
 * Tests which rows a ListWindow keeps drawn and how it holds its place when rows arrive above, and
 * when Viewability reports a row. Nothing is rendered: a helper measures the rows of the window as
 * a drawing would, until the window asks for no more.
 */
import { expect, test, vi } from "vitest";
import { ListWindow } from "./ListWindow";
import { RowSizes } from "./RowSizes";
import { Viewability, type ViewToken } from "./Viewability";

/**
 * A negative start names rows that arrive above: ids(-3, 3) gives "-3", "-2" and "-1".
 */
const ids = (from: number, count: number) =>
  Array.from({ length: count }, (_, index) => String(from + index));

/** A list 800 long whose rows are 100 long once they are drawn. */
function makeWindow(count: number) {
  const window = new ListWindow(new RowSizes(), 800, 8, 1);
  window.setRows(ids(0, count));
  const draw = () => {
    // The window grows its margin row by row, so one pass is not enough; it is settled when move
    // finds nothing to change.
    do {
      for (let row = window.span.first; row < window.span.end; row++) {
        window.sizes.measure(window.sizes.idAt(row) ?? "", 100);
      }
      window.commit();
    } while (window.move());
  };
  draw();
  return { window, draw };
}

const firstSeen = ({ sizes, seen }: ListWindow) => sizes.idAt(seen.first);

test("a thousand rows cost no more than some screens full, at the top, within and at the end", () => {
  const { window, draw } = makeWindow(1000);
  // The last offset is the end: 1000 rows of 100 less the view of 800.
  for (const offset of [0, 40_000, 99_200]) {
    window.offset = offset;
    draw();
    const { first, end } = window.span;
    expect(first * 100).toBeLessThanOrEqual(offset);
    expect(end * 100).toBeGreaterThanOrEqual(offset + 800);
    // The view and a margin of 800 on either side make 24 rows, and the row at the lower edge
    // comes in too: at 40 000 these are rows 392 to 416, which is 25.
    expect(end - first).toBeLessThanOrEqual(26);
  }
});

test.each([1, 30, 500])("%i rows that arrive above leave the customer where they are", (added) => {
  const { window, draw } = makeWindow(1000);
  // Row 400 starts at 40 000 and is cut by 50. With 500 rows added it starts at 90 000, and the
  // offset must follow to 90 050.
  window.offset = 40_050;
  draw();
  expect(firstSeen(window)).toBe("400");
  window.setRows([...ids(-added, added), ...ids(0, 1000)]);
  expect(firstSeen(window)).toBe("400");
  expect(window.span.first).toBeLessThanOrEqual(400 + added);
});

test("rows that arrive while the list stands at its top are seen", () => {
  const { window } = makeWindow(20);
  // At offset 0 no row is held in its place, so the new first row takes the top.
  window.setRows([...ids(-3, 3), ...ids(0, 20)]);
  expect(firstSeen(window)).toBe("-3");
});

test("a row counts once it has stayed long enough, and each change is told once", () => {
  vi.useFakeTimers();
  const told: string[] = [];
  const tell = ({ changed }: { changed: ViewToken[] }) =>
    told.push(...changed.map(({ key, isViewable }) => `${key} ${isViewable ? "in" : "out"}`));
  const viewability = new Viewability({
    viewabilityConfig: { minimumViewTime: 250, itemVisiblePercentThreshold: 50 },
    onViewableItemsChanged: tell,
  });
  const see = (...rows: [key: string, percent: number][]) =>
    viewability.update(rows.map(([key, percent], index) => ({ key, percent, index, item: key })));

  // Only a starts its 250 ms here, as b is below the 50 percent.
  see(["a", 100], ["b", 49]);
  vi.advanceTimersByTime(200);
  // b starts at 200, so at 300 it has stayed 100 ms, while a was told at 250.
  see(["a", 100], ["b", 80]);
  vi.advanceTimersByTime(100);
  expect(told).toEqual(["a in"]);
  // b leaves before its time is up and is never told; a stays above the threshold and is not told
  // again.
  see(["a", 60]);
  vi.advanceTimersByTime(1000);
  see(["a", 10]);
  expect(told).toEqual(["a in", "a out"]);
  vi.useRealTimers();
});
