/*
 * Checks that closing the invitation is reported once, whichever way it closes, and that a chosen
 * marketplace waits for the invitation to go. Both tests mount the screen through show, with a
 * fake navigator and a spy for onDismiss.
 */
import { act, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../app/configureStore";
import { Marketplace } from "../../marketplace/Marketplace";
import HeaderNudgesScreen from ".";

const whoami = {
  experiences: ["zarn", "food"].map((name) => ({ name, config: {}, switcherConfig: { name, code: name } })),
};
const nudge = { experienceName: "food", data: { nudge_code: "dinner", title: "Hungry?", description: "" } };

function show() {
  providePlatform(fakePlatform());
  const onDismiss = vi.fn();
  const navigator = fakeNavigator();
  const { unmount } = render(
    <Provider store={configureStore()}>
      <HeaderNudgesScreen componentId="nudge" {...{ whoami, nudge, navigator, onDismiss }} />
    </Provider>,
  );
  return { onDismiss, navigator, unmount };
}

// Nothing is pressed here, so the report can come from nowhere but the effect's cleanup on
// unmount.
test("an invitation that the phone closes counts as closed, once", async () => {
  const { onDismiss, unmount } = show();
  unmount();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test("a marketplace opens once the invitation has gone, however often it is pressed", async () => {
  // The fake clock has to be in place before the screen mounts, so that the fade runs on it.
  vi.useFakeTimers();
  const switchTo = vi.spyOn(Marketplace, "switchToMarketplace").mockResolvedValue(undefined);
  const { onDismiss, navigator, unmount } = show();
  const food = screen.getByRole("button", { name: /food/ });
  act(() => food.click());
  act(() => food.click());
  // The report comes with the first press, while the switch still waits for the fade.
  expect([onDismiss.mock.calls.length, switchTo.mock.calls.length]).toEqual([1, 0]);
  // Longer than the fade of 350 ms, so the modal's dismissal and the switch after it have both
  // run.
  await act(() => vi.advanceTimersByTimeAsync(500));
  expect(navigator.dismissModal).toHaveBeenCalledTimes(1);
  expect(switchTo.mock.calls.map(([key]) => key)).toEqual(["food"]);
  // The unmount runs the cleanup again, which must not report a second time.
  unmount();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  vi.useRealTimers();
});
