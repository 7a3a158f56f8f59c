/*
 * Checks that a view whose code fails to load leaves its surroundings on the screen, and that the
 * `online` event makes it try again.
 */
import { act, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { expect, test, vi } from "vitest";
import { late } from "./late";

test("a view whose code doesn't come takes nothing with it, and is there once the phone is online", async () => {
  const load = vi.fn(async () => ({ default: () => <Text>Animation</Text> }));
  // Only the first call fails; the next one reaches the working loader above.
  load.mockRejectedValueOnce(new Error("Offline"));
  const Animation = late(load);
  render(
    <>
      <Text>Your order is placed</Text>
      <Animation />
    </>,
  );
  // Lets the rejected load settle before the screen is read.
  await act(async () => undefined);
  expect([screen.queryByText("Animation"), screen.queryAllByText(/placed/).length]).toEqual([null, 1]);
  await act(async () => void window.dispatchEvent(new Event("online")));
  expect(screen.queryByText("Animation")).not.toBeNull();
});
