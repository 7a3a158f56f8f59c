/*
 * Checks the popups that stand before the phone's own tracking question, and the picture of a
 * silent notification. The requester runs for real against a fake phone and a fake navigator; what
 * it hands to `showModal` is then rendered by hand, so the props are tested along with the screen.
 * Settings reach the code through the shared store, which is why the phone, the navigator and the
 * store are made anew before each test.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { pressBack } from "../../shell/react-native/backHandler";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { configureStore } from "../app/configureStore";
import { I18n } from "../i18n/I18n";
import { DeepLinkManager } from "../links/DeepLinkManager";
import { EventEmitter } from "../links/EventEmitter";
import { SettingsActions } from "../marketplace/settings";
import type { OpenRequest } from "../navigation/ScreenNavigator";
import { appStore } from "../store/appStore";
import { PermissionPopupScreen } from "./PermissionPopupScreen/PermissionPopupScreen";
import { SilentNotificationScreen } from "./SilentNotificationScreen/SilentNotificationScreen";
import { TrackingAuthorization } from "./TrackingAuthorization";
import { texts } from "./texts";

// The tests find buttons and the picture by these wordings, such as "Continue" and "Offer".
I18n.configure(texts);
let phone: FakePlatform;
let navigator: ReturnType<typeof fakeNavigator>;

beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
  navigator = fakeNavigator();
  appStore.set(configureStore());
});

/**
 * The async `act` lets the promises that a click starts settle before the next expectation.
 */
const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole("button", { name })));

test.each(["Continue", "Close"])("%s leads on to the phone's own question", async (button) => {
  const app_permissions = { tracking_authorization: true };
  appStore.dispatch(SettingsActions.getSettingsSuccess({ app_permissions }));
  phone.permissions.check.mockResolvedValue("denied");
  const onDone = vi.fn();
  await TrackingAuthorization.requestPermission(navigator, onDone);
  // Opening the modal does not render it here, so its props are taken from the recorded call.
  const request = navigator.showModal.mock.lastCall?.[0] as OpenRequest | undefined;
  render(<PermissionPopupScreen componentId="popup" navigator={navigator} {...request?.passProps} />);
  expect(onDone).not.toHaveBeenCalled();
  await press(button);
  expect(phone.permissions.request.mock.calls).toEqual([["tracking"]]);
  expect(navigator.dismissModal).toHaveBeenCalledTimes(1);
  expect(onDone).toHaveBeenCalledTimes(1);
});

test("nobody is asked without the server's wish, or twice", async () => {
  const onDone = vi.fn();
  phone.permissions.check.mockResolvedValue("denied");
  // The first call lacks the server's wish; the second has it, but the phone answers "blocked".
  // Both skip the popup and still call `onDone`, hence two calls.
  await TrackingAuthorization.requestPermission(navigator, onDone);
  const app_permissions = { tracking_authorization: true };
  appStore.dispatch(SettingsActions.getSettingsSuccess({ app_permissions }));
  phone.permissions.check.mockResolvedValue("blocked");
  await TrackingAuthorization.requestPermission(navigator, onDone);
  expect(navigator.showModal).not.toHaveBeenCalled();
  expect(onDone).toHaveBeenCalledTimes(2);
});

test("a notification's picture follows its link, if it has one, and leaves by the back button", async () => {
  const heard = vi.fn();
  const show = (imageAction?: string) => (
    <SilentNotificationScreen
      componentId="picture"
      navigator={navigator}
      notification={{ imageUrl: "https://cdn.zarn.example/eid.png", imageAction }}
    />
  );
  const { rerender } = render(show());
  // Without a link a press on the picture leaves the overlay open.
  fireEvent.click(screen.getByRole("img", { name: "Offer" }));
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
  rerender(show("/deals"));
  await press("Offer");
  // Pressed over a splash screen: there are no tabs yet.
  expect(heard).not.toHaveBeenCalled();
  // The link was pressed before anyone listened; it is kept, and reaches the listener after
  // `init`.
  DeepLinkManager.init();
  const subscription = EventEmitter.onDeepLink(heard);
  await waitFor(() => expect(heard).toHaveBeenCalled());
  subscription.remove();
  expect(heard.mock.calls).toEqual([[{ link: "/deals" }]]);
  expect(navigator.dismissOverlay).toHaveBeenCalledTimes(1);
  expect(pressBack()).toBe(true);
  // The fake navigator removes nothing, so the picture is still mounted and the count goes from 1
  // to 2.
  expect(navigator.dismissOverlay).toHaveBeenCalledTimes(2);
});
