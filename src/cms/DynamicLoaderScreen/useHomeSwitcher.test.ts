/*
 * Checks that useHomeSwitcher answers as if at the top once a new screenId comes in, though no
 * scroll event tells it so, and that scrolling then works again.
 */
import { act, renderHook } from "@testing-library/react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { expect, test } from "vitest";
import { useHomeSwitcher } from "./useHomeSwitcher";

const at = (y: number) =>
  ({
    nativeEvent: { contentOffset: { y }, contentSize: { height: 5000 }, layoutMeasurement: { height: 800 } },
  }) as NativeSyntheticEvent<NativeScrollEvent>;

test("a page that is loaded again while its customer was far down has its search bar", () => {
  const { result, rerender } = renderHook(({ id }) => useHomeSwitcher(true, id), { initialProps: { id: 1 } });
  const scroll = (...places: number[]) =>
    act(() => {
      for (const place of places) result.current.onScroll(at(place));
    });
  scroll(0, 900);
  expect(result.current).toMatchObject({ expandedSwitcher: false, isSwitcherBottomBarHidden: true });
  rerender({ id: 2 });
  expect(result.current).toMatchObject({ expandedSwitcher: true, isSwitcherBottomBarHidden: false });
  scroll(0, 900);
  expect(result.current.isSwitcherBottomBarHidden).toBe(true);
  // Moving up from 900 to 800 brings the bottom bar back, but 800 is not the top, so the switcher
  // stays folded.
  scroll(800);
  expect(result.current).toMatchObject({ expandedSwitcher: false, isSwitcherBottomBarHidden: false });
});
