/*
 * Checks that the hook swallows the back press only while its screen is in front, by moving a fake
 * navigator away and back.
 */
import { renderHook } from "@testing-library/react";
import { expect, test } from "vitest";
import { pressBack } from "../../shell/react-native/backHandler";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { useNoWayBack } from "./useNoWayBack";
import { CurrentScreen } from "./useVisibleEffect";

test("nothing leads back from what was sent, but everything back to it", () => {
  const navigator = fakeNavigator();
  renderHook(() => useNoWayBack(), {
    wrapper: ({ children }) => <CurrentScreen value={navigator}>{children}</CurrentScreen>,
  });
  expect(pressBack()).toBe(true);
  // The listener goes with the screen, so the press is left to others.
  navigator.disappear();
  expect(pressBack()).toBe(false);
  navigator.appear();
  expect(pressBack()).toBe(true);
});
