/*
 * Drives a ListCore without drawing anything: the tests hand it the layout, size and scroll events
 * that a native view would send, and commit the window as a drawing would. The core puts off part
 * of its work with setTimeout, so fake timers let each test decide when that work is done.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ListCore } from "./ListCore";
import type { VirtualListProps } from "./VirtualListProps";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test("rows are told that they are seen once they are drawn, however far the list jumps", () => {
  const seen: number[] = [];
  const props: VirtualListProps<number> = {
    data: Array.from({ length: 60 }, (_, index) => index),
    renderItem: () => null,
    keyExtractor: String,
    viewabilityConfigCallbackPairs: [
      {
        viewabilityConfig: { minimumViewTime: 0 },
        // The one array is refilled, so it holds what the latest report found and nothing from
        // before.
        onViewableItemsChanged: ({ viewableItems }) => {
          seen.splice(0, seen.length, ...viewableItems.map(({ index }) => index));
        },
      },
    ],
  };
  const redraw = vi.fn();
  const core = new ListCore(props, redraw);
  // The constructor cuts no rows; without this call core.ids would be empty and nothing would be
  // measured below.
  core.setProps(props);
  const layout = { x: 0, y: 0, width: 360, height: 100 };
  for (const id of core.ids) core.onRowLayout(id)({ nativeEvent: { layout } } as never);
  const drawn = () => {
    core.window.commit();
    core.updateSoon();
    vi.runAllTimers();
  };
  drawn();

  // Rows are 100 long, so a view of 200 at offset 5000 holds rows 50 and 51.
  const size = { width: 360, height: 200 };
  redraw.mockClear();
  core.onScroll({
    nativeEvent: { contentOffset: { x: 0, y: 5000 }, contentSize: size, layoutMeasurement: size },
  } as never);
  // A scroll is worked off at once, without the timer: the window has jumped, but row 50 waits for
  // its drawing before it is reported.
  expect(redraw).toHaveBeenCalledOnce();
  expect(seen).not.toContain(50);
  drawn();
  expect(seen).toEqual([50, 51]);
});

test("a list tells of its end once by itself, and then each time that somebody scrolls there", () => {
  const onEndReached = vi.fn();
  const props: VirtualListProps<number> = { data: [1, 2, 3], renderItem: () => null, onEndReached };
  const core = new ListCore(props, () => undefined);
  core.setProps(props);
  const view = { width: 360, height: 200 };
  const grow = (height: number) => {
    core.onContentSizeChange(360, height);
    core.window.commit();
    vi.runAllTimers();
  };
  const scroll = (y: number, height: number) =>
    core.onScroll({
      nativeEvent: {
        contentOffset: { x: 0, y },
        contentSize: { width: 360, height },
        layoutMeasurement: view,
      },
    } as never);
  core.onLayout({ nativeEvent: { layout: { x: 0, y: 0, ...view } } } as never);
  // What lies beyond the view is 300 - 200 = 100, within the default threshold of one view, so the
  // end is told without a scroll.
  grow(300);
  expect(onEndReached).toHaveBeenCalledTimes(1);
  // At 100 the rest falls from 50 to 0 and the end is told again; the second 100 starts from a
  // rest of 0 and is no new arrival.
  for (const y of [50, 100, 100, 60]) scroll(y, 300);
  expect(onEndReached).toHaveBeenCalledTimes(2);
  // What stood beneath the rows goes, and takes the view to the end with it.
  grow(250);
  // The rest was already 250 - 60 - 200 = -10, so coming to 0 is not an arrival either.
  scroll(50, 250);
  expect(onEndReached).toHaveBeenCalledTimes(2);
});
