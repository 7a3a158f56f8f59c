/*
 * Checks the end time that the deal timer hands to its countdown, which a mock replaces so that
 * its `expiry` can be read.
 */
import { render } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { DailyDealTimer } from "./DailyDealTimer";

/**
 * `vi.mock` is lifted above the imports, so the mock it returns must be made in `vi.hoisted`.
 */
const { Timer } = vi.hoisted(() => ({ Timer: vi.fn((_props: { expiry: string }) => null) }));
vi.mock("../Timer", () => ({ Timer }));
afterEach(() => vi.useRealTimers());

test("a deal's end without a zone is UTC for the countdown, too, wherever the phone is", () => {
  vi.useFakeTimers({ now: Date.UTC(2031, 0, 1) });
  render(<DailyDealTimer expires="2031-01-01T02:00:00" />);
  expect(Timer.mock.lastCall?.[0].expiry).toBe("2031-01-01T02:00:00.000Z");
});
