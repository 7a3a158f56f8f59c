/*
 * Checks `DayList` in a DOM by replacing the elements' `scroll` and driving the clock by hand. A
 * jump by the list itself must report nothing, while scrolling afterwards must report days and
 * turns.
 */
import { act, render } from "@testing-library/react";
import { createRef } from "react";
import { Text } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { DayList, type DayListHandle } from "./DayList";

let scroller: Element | undefined;
// Moves the element at once, fires the scroll event and remembers who was scrolled. `scrollTo`
// below needs that element, so the jump to a day has to come first.
Element.prototype.scroll = function scroll(this: Element, options?: ScrollToOptions | number) {
  scroller = this;
  this.scrollTop = typeof options === "object" ? (options.top ?? 0) : 0;
  this.dispatchEvent(new Event("scroll", { bubbles: true }));
};
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const days = Array.from({ length: 10 }, (_, day) => ({ data: [`first of ${day}`, `second of ${day}`] }));
const heights = { getItemHeight: () => 200, getSectionHeaderHeight: () => 100 };
const keyOf = (match: string) => match;

test("the list tells which day the customer has come to, and when they turn round, but not its own moves", () => {
  const [onDayReached, onTurn] = [vi.fn(), vi.fn()];
  const list = createRef<DayListHandle>();
  render(
    <DayList
      ref={list}
      days={days}
      heights={heights}
      keyOf={keyOf}
      renderHeader={(_, index) => <Text>{`Day ${index}`}</Text>}
      renderMatch={(match) => <Text>{match}</Text>}
      onDayReached={onDayReached}
      onTurn={onTurn}
    />,
  );
  const scrollTo = (top: number) => {
    act(() => scroller?.scroll({ top }));
    act(() => vi.advanceTimersByTime(300));
  };
  act(() => list.current?.scrollToDay(2, false));
  // Well past the 200 ms after which the list counts as still; before that, the next scroll would
  // pass for its own move.
  act(() => vi.advanceTimersByTime(1000));
  expect([onDayReached.mock.calls, onTurn.mock.calls]).toEqual([[], []]);
  // From 1000, the 40 points to 1040 are below the 60 that make a turn, but 1600 is a turn down.
  // The 40 back to 2160 don't count either; 1500 lies 700 above the lowest point, 2200, and is a
  // turn up.
  for (const top of [1040, 1600, 2200, 2160, 1500]) scrollTo(top);
  expect(onTurn.mock.calls).toEqual([[true], [false]]);
  expect(onDayReached.mock.lastCall).toEqual([3]);
});
