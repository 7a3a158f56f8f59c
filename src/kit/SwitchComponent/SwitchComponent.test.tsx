/*
 * Checks how `SwitchComponent` guards its one-way change: a second press is ignored while a change
 * is under way, a failed change can be tried again, and a switch that is on ignores presses.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { SwitchComponent } from "./SwitchComponent";

const press = () => fireEvent.click(screen.getByRole("switch"));
const isBusy = () => screen.queryByRole("progressbar") !== null;

// A rejected promise ends the wait without any time passing; where no promise is returned, only
// the timeout of 10,000 ms does.
test.each([
  ["a promise that fails", () => Promise.reject(new Error("offline")), 0],
  ["nothing but time", () => undefined, 10_000],
])("a change that fails, known by %s, can be tried again", async (_name, change, wait) => {
  vi.useFakeTimers();
  const onStateChange = vi.fn(change);
  render(<SwitchComponent state={false} onStateChange={onStateChange} />);
  press();
  press();
  expect(onStateChange).toHaveBeenCalledExactlyOnceWith(true);
  expect(isBusy()).toBe(true);
  // The asynchronous form also lets the rejected promise settle, which matters where `wait` is 0.
  await act(() => vi.advanceTimersByTimeAsync(wait));
  expect(isBusy()).toBe(false);
  press();
  expect(onStateChange).toHaveBeenCalledTimes(2);
  vi.useRealTimers();
});

test("what is on is never turned off", () => {
  const onStateChange = vi.fn();
  render(<SwitchComponent state onStateChange={onStateChange} />);
  press();
  expect(onStateChange).not.toHaveBeenCalled();
});
