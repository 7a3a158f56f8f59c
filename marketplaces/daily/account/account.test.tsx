/*
 * Tests the account page and the payment cards screen as a customer would meet them, with a store
 * filled by actions and a server that gives prepared answers. The first tests check which buttons
 * appear for whom and where the membership tile leads; the others cover the hidden way to the
 * server choice and a customer who has Apple Pay but no cards.
 */
import { fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { SettingsActions } from "../../../src/marketplace/settings";
import { GroceryAccountScreen } from "./GroceryAccountScreen/GroceryAccountScreen";
import { GroceryPaymentCardsScreen } from "./GroceryPaymentCardsScreen/GroceryPaymentCardsScreen";

const vip = { isActive: true, params: { linkUrl: "/zarnone", linkText: "Zarn One", iconUrl: "one.png" } };
/**
 * `more` is spread last and replaces whole keys: a featureFlags passed in takes the place of the
 * one with the complete vip entry, rather than being merged with it.
 */
const settings = (more: object = {}) =>
  SettingsActions.getSettingsSuccess({ customer_care_number: "800", featureFlags: { vip }, ...more });
const layla = { id: 1, firstName: "Layla", lastName: "Haddad", joinDate: "2020-03-04" };
/**
 * Reads the buttons in the order of the page, by label where there is one and by text otherwise,
 * so the tests check the order as well as the presence.
 */
const buttons = () =>
  screen.getAllByRole("button").map((button) => button.getAttribute("aria-label") ?? button.textContent);

// Each row has a name, the actions that fill the store, and the expected buttons. The guest's
// empty care number takes "Contact us" away. The last row has no customer action, so "Refresh"
// appears beside the guest tiles, and its vip entry without params gives no tile.
test.each([
  [
    "a customer",
    [CustomerActions.signInSuccess(layla), settings()],
    [
      "Orders",
      "Credits",
      "Zarn One",
      "Addresses",
      "Profile",
      "Payment",
      "Language, العربية",
      "Contact us, 800",
      "Sign out",
    ],
  ],
  [
    "a guest",
    [CustomerActions.signOutSuccess(), settings({ customer_care_number: "" })],
    ["Sign in", "Sign up", "Zarn One", "Language, العربية"],
  ],
  [
    "somebody whom the server doesn't tell",
    [settings({ featureFlags: { vip: { isActive: true } } })],
    ["Refresh", "Sign in", "Sign up", "Language, العربية", "Contact us, 800"],
  ],
])("%s finds what is theirs", async (_, actions, names) => {
  await showScreen(GroceryAccountScreen, {}, { marketplace: "daily", actions });
  // The phone number carries invisible direction marks that keep it left to right in Arabic text.
  // They are stripped here so that it can be compared with a plain "800".
  expect(buttons().map((name) => name?.replace(/[\u2066-\u2069\u200e]/g, ""))).toEqual(names);
});

test("the membership opens on this tab", async () => {
  // The mock keeps the link from really being followed.
  const follow = vi.spyOn(EventEmitter, "handleDeepLink").mockReturnValue(undefined);
  await showScreen(GroceryAccountScreen, {}, { marketplace: "daily", actions: [settings()] });
  await press("Zarn One");
  expect(follow).toHaveBeenCalledExactlyOnceWith({
    link: "/zarnone",
    payload: "inAppDeepLink",
    tab: 3,
    trackingParams: { source: "/account" },
  });
});

test("only a long press on the version leads to the choice of the server", async () => {
  const { navigator } = await showScreen(GroceryAccountScreen, {}, { marketplace: "daily" });
  // Fake timers start after the screen has been shown, so loading it runs on real time.
  vi.useFakeTimers();
  const version = screen.getByText(/^Version/);
  fireEvent.mouseDown(version);
  await settle(2900);
  expect(navigator.showOverlay).not.toHaveBeenCalled();
  // 2900 ms is too short and 2900 + 200 = 3100 ms is enough, so the press has to last about three
  // seconds.
  await settle(200);
  fireEvent.mouseUp(version);
  vi.useRealTimers();
  expect(navigator.showOverlay).toHaveBeenCalledExactlyOnceWith({ screen: "zarn.ConfigScreen" });
});

test("Apple Pay alone is a way to pay, too", async () => {
  const answers = { "get-card-tokens": { data: [], hasApplePaySubscription: true } };
  const { store, unmount } = await showScreen(
    GroceryPaymentCardsScreen,
    {},
    { marketplace: "daily", answers },
  );
  expect(await screen.findByText("Apple Pay")).toBeTruthy();
  // The store outlives the screen, which lets the test see that unmounting turned the Apple Pay
  // flag back to false.
  unmount();
  expect(store.getState().paymentCard).toMatchObject({ cards: [], hasGroceryApplePaySubscription: false });
});
