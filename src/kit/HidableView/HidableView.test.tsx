/*
 * Feeds scroll positions to the hiding header and checks whether the content is told that it is
 * hidden.
 */
import { act, render } from "@testing-library/react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { expect, test } from "vitest";
import { HidableView } from "./HidableView";

type Scroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/**
 * Replaced on every drawing, so each step calls the newest `onScroll`, which knows the current
 * state.
 */
let content: { isHiden?: boolean; onScroll?: Scroll };
function List(props: typeof content) {
  content = props;
  return null;
}

/** Before it is measured, the header counts as 20 high. */
test.each<[path: number[], isHidden: boolean]>([
  [[10, 30], false],
  [[10, 31], true],
  [[5, 20], false],
  [[10, 100, 90, 81], true],
  [[10, 100, 90, 69], false],
  [[10, 40, 30, 19], false],
  [[10, 100, 100], true],
])("after scrolling by %j the header is hidden: %j", (path, isHidden) => {
  // From 10 to 31 is a run of 21, just over 20, and hides. Turning at 90, 69 is 21 back and shows
  // it, while 81 is only 9. At 19 it shows for being near the top.
  render(<HidableView content={<List />} />);
  for (const y of path) {
    act(() => content.onScroll?.({ nativeEvent: { contentOffset: { x: 0, y } } } as Parameters<Scroll>[0]));
  }
  expect(content.isHiden).toBe(isHidden);
});
