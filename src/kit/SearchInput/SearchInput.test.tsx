/*
 * Checks on fake timers that the search field takes the focus when shouldAutoFocus asks for it,
 * and otherwise leaves it alone.
 */
import { act, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { SearchInput } from ".";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  ["stays as it is", undefined, false],
  ["takes the focus where it is asked to", true, true],
])("a search field %s", async (_, shouldAutoFocus, hasFocus) => {
  render(<SearchInput placeholder="Find an item" shouldAutoFocus={shouldAutoFocus} onChangeText={vi.fn()} />);
  // Two seconds of fake time give a delayed focus its chance in both cases.
  await act(() => vi.advanceTimersByTimeAsync(2000));
  expect(document.activeElement === screen.getByLabelText("Find an item")).toBe(hasFocus);
});
