/*
 * Checks two overlays of order tracking: the offer of notifications and the reward popup. Each
 * case renders a screen with a fake navigator, presses buttons by name and compares a list that
 * the callbacks append to, so both the choice of callbacks and their order count. The fake
 * platform is shared by the cases and provided again before each.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { pressBack } from "../../../shell/react-native/backHandler";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { texts } from "../../../src/app/texts";
import { I18n } from "../../../src/i18n/I18n";
import FoodNotificationsOverlayScreen from "./FoodNotificationsOverlayScreen";
import type { FoodRewardPart } from "./FoodOrderTrackingData";
import FoodRewardPopupScreen from "./FoodRewardPopupScreen";

const phone = fakePlatform();
beforeEach(() => {
  providePlatform(phone);
  I18n.configure(...texts);
});
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

test.each([
  ["Turn on notifications", ["on", "settings"]],
  ["Not now", ["declined"]],
  ["back", []],
])("'%s' answers the offer of notifications with %j, and closes it", async (button, expected) => {
  const answers: string[] = [];
  const navigator = fakeNavigator();
  // Opening the settings writes to the same list as the callbacks, which lets the first case show
  // that onSuccess comes before it.
  phone.permissions.openSettings.mockImplementation(async () => void answers.push("settings"));
  render(
    <FoodNotificationsOverlayScreen
      componentId="offer"
      navigator={navigator}
      onSuccess={() => answers.push("on")}
      onDismiss={() => answers.push("declined")}
    />,
  );
  // Going back calls neither callback, yet it must dismiss the overlay once, just as the buttons
  // do.
  if (button === "back") pressBack();
  else press(button);
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalledOnce());
  expect(answers).toEqual(expected);
});

// A missing second part and an empty one must act alike: the popup closes and onNext stays silent.
// Only the last case has a second button to press.
test.each<[FoodRewardPart | undefined, string[]]>([
  [undefined, ["closed"]],
  [{}, ["closed"]],
  [{ buttonText: "Thanks" }, ["next", "closed"]],
])("a present whose second part is %j", async (second, expected) => {
  const steps: string[] = [];
  const reward = { code: "cake", first: { buttonText: "Show me" }, second };
  render(
    <FoodRewardPopupScreen
      componentId="present"
      navigator={fakeNavigator()}
      reward={reward}
      onNext={() => steps.push("next")}
      onDismiss={() => steps.push("closed")}
    />,
  );
  press("Show me");
  if (second?.buttonText) press("Thanks");
  // Polled, since the dismissal may arrive after the press has returned.
  await vi.waitFor(() => expect(steps).toEqual(expected));
});
