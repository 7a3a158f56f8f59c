/*
 * Checks when `useAnnouncement` speaks, with a component that draws nothing and a spy in place of
 * the screen reader. Fake timers let each test decide whether the words have rested long enough to
 * be said.
 */
import { act, render } from "@testing-library/react";
import { AccessibilityInfo } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { CurrentScreen } from "../navigation/useVisibleEffect";
import { useAnnouncement } from "./useAnnouncement";

const said = vi.spyOn(AccessibilityInfo, "announceForAccessibility").mockReturnValue(undefined);
beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  said.mockClear();
});

const Total = ({ words }: { words?: string }) => {
  useAnnouncement(words);
  return null;
};

// Each case lists the words of successive renders and then what is to be said. Undefined leaves
// the last known words alone, so "AED 6" isn't repeated after another load. An empty text is
// remembered, so the same "5 suggestions" after it is new again.
test.each([
  ["what the screen opens with is not said", ["AED 5"], []],
  ["nor what it has loaded first", [undefined, "AED 5"], []],
  ["a change is said once", ["AED 5", "AED 6", "AED 6"], ["AED 6"]],
  ["also after another load", ["AED 5", undefined, "AED 6", undefined, "AED 6"], ["AED 6"]],
  [
    "the first results are said",
    ["", "5 suggestions", "", "5 suggestions"],
    ["5 suggestions", "5 suggestions"],
  ],
])("%s", (_, all, expected) => {
  const { rerender } = render(<Total words={all[0]} />);
  for (const words of all) {
    rerender(<Total words={words} />);
    // Longer than the hook's rest of 400 ms, so each step settles before the next one.
    act(() => vi.advanceTimersByTime(1000));
  }
  expect(said.mock.calls.flat()).toEqual(expected);
});

test("only the last of several changes is said, and none that came while its tab was left", () => {
  const navigator = { ...fakeNavigator(), isTabScreen: () => true };
  const draw = (words: string) => (
    <CurrentScreen value={navigator}>
      <Total words={words} />
    </CurrentScreen>
  );
  const { rerender } = render(draw("AED 5"));
  const rest = () => act(() => vi.advanceTimersByTime(1000));
  rerender(draw("AED 6"));
  // Comes before any time has passed, so the timer for "AED 6" is cleared and those words are
  // never said.
  rerender(draw("AED 7"));
  rest();
  expect(said.mock.calls).toEqual([["AED 7"]]);

  act(navigator.disappear);
  rerender(draw("AED 8"));
  rest();
  act(navigator.appear);
  // Follows the return within the rest time, so "AED 9" is taken as what the tab opens with and
  // isn't said. That uses up the exception for a return, and "AED 10" is said again.
  rerender(draw("AED 9"));
  rest();
  expect(said).toHaveBeenCalledTimes(1);
  rerender(draw("AED 10"));
  rest();
  expect(said).toHaveBeenLastCalledWith("AED 10");
});
