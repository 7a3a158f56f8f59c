/*
 * Checks how the time left is written and when a deal bar goes away. Fake timers replace both the
 * clock and the timeouts, so each test moves time by hand.
 */
import { act, render } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { bringToForeground, sendToBackground } from "../../../shell/react-native/AppState";
import { FoodTimeLeft } from "../FoodTimeLeft";
import { FoodFlashDealBar } from ".";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const inSeconds = (seconds: number) => new Date(Date.now() + 1000 * seconds).toISOString();

// Hours appear from 3600 seconds on and may go past 24. Zero still reads "00:00", while a passed
// end reads as nothing.
test.each([
  [25 * 3600 + 600, "25:10:00"],
  [3723, "01:02:03"],
  [3599, "59:59"],
  [9, "00:09"],
  [0, "00:00"],
  [-1, ""],
])("%i seconds read %s", (seconds, text) => {
  expect(render(<FoodTimeLeft endsAt={inSeconds(seconds)} />).container.textContent).toBe(text);
});

// A month is 2,592,000,000 ms, more than the 2,147,483,647 that `setTimeout` can hold; such a
// delay would fire at once.
test("a bar leaves at its end, and not before a month is over", () => {
  const month = 30 * 24 * 3600;
  const { container } = render(
    <>
      <FoodFlashDealBar title="long" endsAt={inSeconds(month)} />
      <FoodFlashDealBar title="short" endsAt={inSeconds(5)} />
      <FoodFlashDealBar title="over" endsAt={inSeconds(-5)} />
    </>,
  );
  expect(container.textContent).toMatch(/long.*short/);
  expect(container.textContent).not.toContain("over");
  act(() => void vi.advanceTimersByTime(6000));
  expect(container.textContent).toMatch(/^long[\d:]+$/);
});

// `setSystemTime` moves the clock without running timers, so it is the return to the foreground
// that has to notice the end.
test("a bar whose end passed while the app was away is gone when it comes back", () => {
  const { container } = render(<FoodFlashDealBar title="deal" endsAt={inSeconds(5)} />);
  act(sendToBackground);
  vi.setSystemTime(Date.now() + 60_000);
  act(bringToForeground);
  expect(container.textContent).toBe("");
});
