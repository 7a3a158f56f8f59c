/*
 * Checks when TrackedItems reports visibility and impressions, by wiring its callback pairs to a
 * real ListCore. No component is rendered: the test hands the core its layout and scroll events
 * itself, and fake timers run whatever the core has put off.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ListCore } from "../VirtualList/ListCore";
import { TrackedItems } from "./TrackedItems";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  [undefined, [0, 1], [0, 1]],
  [true, [], [0, 1]],
])(
  "with waitForInteraction %s a list tells what is seen at once, or once it is scrolled",
  (wait, atFirst, later) => {
    const items = new TrackedItems(wait);
    const visible = new Set<number>();
    const counted = new Set<number>();
    // The flag is ignored and the index kept, so a set shows which rows were reported at all.
    items.onVisibilityChange = (_, index) => visible.add(index);
    items.onTrackingChange = (_, index) => counted.add(index);
    items.setListTrackable(true);
    const { viewabilityConfigCallbackPairs } = items;
    const props = { data: [7, 8], renderItem: () => null, viewabilityConfigCallbackPairs };
    const core = new ListCore<number>(props, () => undefined);
    core.setProps(props);
    // Two rows of 100 fill the height of 200 exactly, so both are wholly in view without
    // scrolling.
    const size = { width: 360, height: 200 };
    for (const id of core.ids)
      core.onRowLayout(id)({ nativeEvent: { layout: { x: 0, y: 0, width: 360, height: 100 } } } as never);
    core.onLayout({ nativeEvent: { layout: { x: 0, y: 0, ...size } } } as never);
    core.window.commit();
    vi.runAllTimers();
    expect([...visible]).toEqual(atFirst);
    // An impression needs no scrolling.
    expect([...counted]).toEqual([0, 1]);
    // The offset stays at 0: the scroll event itself counts as the interaction, not the distance
    // moved.
    const event = { contentOffset: { x: 0, y: 0 }, contentSize: size, layoutMeasurement: size };
    core.onScroll({ nativeEvent: event } as never);
    expect([...visible]).toEqual(later);
  },
);
