/*
 * Tests three small sheets of an order: the details of a pick-up point, the code for a delivery or
 * locker, and the list of changes. Each is rendered alone with a fake navigator, and the checks
 * are on what it shows, what a press sets off and how it closes.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Linking } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { pressBack } from "../../shell/react-native/backHandler";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../shell/testing/fakes";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { texts } from "../app/texts";
import { I18n } from "../i18n/I18n";
import OrderActionOverlayScreen from "./OrderActionOverlayScreen";
import OrderMessagesListScreen from "./OrderMessagesListScreen";
import OrderPickupDetailsOverlayScreen from "./OrderPickupDetailsOverlayScreen";

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

/**
 * A function, so that each test gets a navigator without calls from another.
 */
const screenProps = () => ({ componentId: "sheet", navigator: fakeNavigator() });

test("a pick-up point is called by its number, where it has one", () => {
  const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
  const openURL = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  const props = screenProps();
  // Without a phone number the hours are shown, but no button to call.
  const { rerender } = render(
    <OrderPickupDetailsOverlayScreen {...props} pickupDetails={{ hours: "9-21" }} />,
  );
  expect(screen.getByText("9-21")).toBeDefined();
  expect(screen.queryByText("Call")).toBeNull();
  // The same sheet, now with a number, must gain the button; the number goes into the link
  // unchanged, plus and dashes included.
  rerender(<OrderPickupDetailsOverlayScreen {...props} pickupDetails={{ phoneNumber: "+971-4-1" }} />);
  fireEvent.click(screen.getByText("Call"));
  expect(openURL).toHaveBeenCalledExactlyOnceWith("tel:+971-4-1");
  expect(track).toHaveBeenCalledExactlyOnceWith("call_agent", { bl: "pickup_details" });
});

test("a code shows also for who wants to hear nothing of it", async () => {
  const props = screenProps();
  // No `onSuccess` is passed, as happens when the sheet is opened from elsewhere than tracking. It
  // has to show the code and close all the same.
  render(<OrderActionOverlayScreen {...props} code="2610" type="view_locker_code" />);
  expect(screen.getByText("2610")).toBeDefined();
  fireEvent.click(screen.getByRole("button", { name: "Got it" }));
  await waitFor(() => expect(props.navigator.dismissOverlay).toHaveBeenCalledOnce());
});

// Both ways out must report to the opener, or changes closed with the back button would count as
// unread.
test.each([
  ["its button", () => fireEvent.click(screen.getByRole("button", { name: "Dismiss" }))],
  ["the back button", () => pressBack()],
])("whoever closes the list of changes with %s has read them", async (_, close) => {
  const onDismiss = vi.fn();
  render(
    <OrderMessagesListScreen {...screenProps()} messages={["Price up", "Sold out"]} onDismiss={onDismiss} />,
  );
  expect(screen.getByText("Sold out")).toBeDefined();
  close();
  // Called with no arguments, so the press event doesn't leak to the opener.
  await waitFor(() => expect(onDismiss).toHaveBeenCalledExactlyOnceWith());
});
