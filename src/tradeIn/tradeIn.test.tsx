/*
 * Plays the trade-in through on two screens: choosing a device and address, then confirming it and
 * going on to checkout. showScreen renders a screen with canned answers and store actions, and
 * returns the fake server, navigator and store that the tests look at. Texts on the screen serve
 * as handles, so a changed English text can break a test here.
 */
import { act, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { later, Refused } from "../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../shell/testing/showScreen";
import { CustomerActions } from "../account/CustomerActions";
import { AddressActions } from "../address/AddressActions";
import type { AddressData } from "../address/AddressData";
import { TradeInConfirmationScreen } from "./TradeInConfirmationScreen/TradeInConfirmationScreen";
import { TradeInScreen } from "./TradeInScreen/TradeInScreen";

/**
 * The ids contain &, which has a meaning of its own in a query string.
 */
const choices = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: `B&${index}`, label: `Brand ${index}` }));
/**
 * The city ids decide the first test: 1 is among the city_ids of the brand answer below, 9 is not,
 * so only this address is served.
 */
const home = { id: 7, city: { id: 1, name: "Dubai" }, area: "Marina", defaultShipping: true };
const far = { id: 8, city: { id: 9, name: "Al Ain" } };
const offer = { offer_code: "O1", partner_code: "P1", sku: "S1" };
/**
 * Keyed by the end of the path. The null entries among the cities and grades stand for gaps in a
 * list, which the screens have to bear.
 */
const answers = {
  "tradein/brand": { brands: choices(11), city_ids: [1, null] },
  "tradein/model": { models: [{ id: "M", label: "Model" }] },
  "tradein/asset_attributes": {
    attributes: [{ id: "size", label: "Size" }],
    assets: [{ id: "A1", size: "64 GB" }],
  },
  "tradein/asset": { device: "Model, 64 GB", grades: [{ price: 100.6, label: "Used" }, null] },
  "tradein/order": { tradein_order_nr: "T1" },
};
const withAddresses = (...addresses: AddressData[]) => AddressActions.getAddressesSuccess(addresses, false);

const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
// mockClear forgets the calls but keeps the silent implementation, so each test counts its alerts
// from zero.
beforeEach(() => void alert.mockClear());
// One test below switches to fake timers; the others need real ones again, even if that test
// fails.
afterEach(() => void vi.useRealTimers());

/**
 * The order matters: models are asked for once a brand is chosen, and the sizes belong to a model.
 */
async function chooseDevice() {
  await press("Brand 1");
  await press("Model");
  await press("64 GB");
}

test("a device is named in a few taps, and reviewed with an address that is served", async () => {
  const { server, navigator, store } = await showScreen(
    TradeInScreen,
    { offer },
    { answers, actions: [withAddresses(far)] },
  );
  // choices(11) runs from "Brand 0" to "Brand 10", so this is the eleventh, held back behind "See
  // all".
  expect(screen.queryByText("Brand 10")).toBeNull();
  expect(screen.getByText("See all")).toBeTruthy();
  await chooseDevice();
  expect(server.asked).toContain("get /mp-aftersales-api/tradein/model");
  await press("See what it is worth");
  // The only address so far is in city 9, so an alert comes up instead of the next screen.
  expect(navigator.push).not.toHaveBeenCalled();
  // The third argument of Alert.alert is its buttons; the test calls the handler of the first, as
  // a tap would.
  const [, , buttons] = alert.mock.lastCall ?? [];
  buttons?.[0]?.onPress?.();
  const [request] = navigator.showModal.mock.lastCall ?? [];
  const { passProps } = request as { passProps: { onConfirmAddress: (id: number, list: object[]) => void } };

  // The chooser itself is not rendered. The test does its part: it puts the new address into the
  // store, then reports the chosen id through the callback that the modal was given.
  await act(async () => {
    store.dispatch(withAddresses(far, home));
    passProps.onConfirmAddress(7, [far, home]);
  });
  await press("See what it is worth");
  // "64 GB" was the tap, and the asset with that size is A1.
  expect(navigator.push.mock.lastCall).toMatchObject([
    { screen: "zarn.TradeInConfirmationScreen", passProps: { selectedAddressId: 7, selectedAssetId: "A1" } },
  ]);

  // Deleted in the chooser: no other address may slip in for it.
  await act(async () => void store.dispatch(withAddresses(far)));
  expect(screen.getByText("Add a new address")).toBeTruthy();
});

test("a brand whose models don't come stays open, and one question is asked at a time", async () => {
  // A reply that stays open until the test answers it, so the second brand is tapped while the
  // first one's models are still awaited.
  const models = later();
  const { server } = await showScreen(
    TradeInScreen,
    { offer },
    { answers: { ...answers, "tradein/model": models.reply }, actions: [withAddresses(home)] },
  );
  await press("Brand 1");
  await press("Brand 2");
  expect(server.asked.filter((path) => path.endsWith("model"))).toHaveLength(1);
  await act(async () => models.answer(new Refused("Busy", 500)));
  expect(alert.mock.lastCall?.[1]).toBe("Busy");
  // A chosen brand has a name that begins with "Edit", as the next test shows. The plain name
  // means that the brand can still be picked.
  expect(screen.getByRole("button", { name: "Brand 1" })).toBeTruthy();
});

test("the second tap of two doesn't take the choice back", async () => {
  // However long a busy machine takes between the taps.
  vi.useFakeTimers();
  await showScreen(TradeInScreen, { offer }, { answers, actions: [withAddresses(home)] });
  await press("Brand 1");
  // This tap follows at once on the one that made the choice, so it has to count for nothing.
  await press(/^Edit.*Brand 1/);
  expect(screen.getByRole("button", { name: /^Edit.*Brand 1/ })).toBeTruthy();
  // After half a second the same tap is meant as one: it opens the question again.
  await settle(500);
  await press(/^Edit.*Brand 1/);
  expect(screen.getByRole("button", { name: "Brand 1" })).toBeTruthy();
});

/**
 * Opens the confirmation for a signed-in customer. `more` is spread last, so an answer in it
 * replaces the usual one under the same key.
 */
const confirm = (more: object = {}) =>
  showScreen(
    TradeInConfirmationScreen,
    { offer, selectedAddressId: 7, selectedAssetId: "A1" },
    { answers: { ...answers, ...more }, actions: [CustomerActions.signInSuccess({ id: 1 })] },
  );

test("one trade-in is filed, however often the checkout is opened", async () => {
  const { server, navigator } = await confirm();
  expect(screen.getByText("Used")).toBeTruthy();
  await press("Continue to checkout");
  await press("Continue to checkout");
  await settle();
  // Two taps on the button, yet a single POST: the second has to make do with the order that the
  // first one filed.
  expect(server.asked.filter((path) => path.startsWith("post"))).toHaveLength(1);
  // The order carries no e-mail address. toContainEqual takes an undefined member as absent, so it
  // need not be listed.
  expect(server.bodies).toContainEqual({
    asset_code: "A1",
    offer_code: "O1",
    partner_code: "P1",
    sku: "S1",
    address_id: 7,
  });
  expect(navigator.push.mock.lastCall).toMatchObject([
    {
      screen: "zarn.CheckoutScreen",
      passProps: {
        offerCode: "O1",
        tradeInOrderNumber: "T1",
        tradeInDeviceDetails: "Model, 64 GB",
        selectedAddressId: 7,
      },
    },
  ]);
});

// An answer that succeeds but lacks tradein_order_nr has to end like a refusal: with one alert and
// no checkout, as there is no number to pass on.
test.each([
  ["without a number", {}],
  ["that was refused", new Refused("Not there", 400)],
])("no checkout opens for a trade-in %s", async (_, reply) => {
  const { navigator } = await confirm({ "tradein/order": reply });
  await press("Continue to checkout");
  expect(navigator.push).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledTimes(1);
});

// The store still holds the customer from confirm, while the server answers 401 to the order and
// to the question who the customer is.
test("who was signed out meanwhile signs in, and goes on from there", async () => {
  const { navigator } = await confirm({
    "tradein/order": new Refused("Please sign in", 401),
    "customer-v1/customer": new Refused("Please sign in", 401),
  });
  await press("Continue to checkout");
  await press("Continue to checkout");
  // Two taps bring up one modal, not a second on top of it.
  expect(navigator.showModal).toHaveBeenCalledTimes(1);
});
