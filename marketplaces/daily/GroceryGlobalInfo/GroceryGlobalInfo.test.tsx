/*
 * Checks both halves of the bar as the store learns more: first neither address nor cart, then a
 * cart without a slot, then a slot and an address. What a press opens is read from the last call
 * of the fake navigator.
 */
import { act, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { press, show } from "../../../shell/testing/showScreen";
import { AddressActions } from "../../../src/address/AddressActions";
import { GroceryCartActions } from "../GroceryCartActions";
import { GroceryGlobalInfo } from ".";

const cart = { count: 0, items: [] };
/**
 * The date is taken from the clock, because the text below is expected to say "Today".
 */
const deliverySlot = { code: "a", name: "08:00 – 11:00", deliveryDate: new Date().toISOString() };

test("says when groceries come as soon as the cart knows, and where they go", async () => {
  const navigator = fakeNavigator();
  const { store } = await show(<GroceryGlobalInfo navigator={navigator} />, { marketplace: "daily" });
  // Only the address is there: nothing is said of times before a cart has come.
  expect(screen.getAllByRole("button")).toHaveLength(1);
  await press(/Deliver to/);
  // Without a default address the map opens.
  expect(navigator.showModal.mock.lastCall?.[0]).toMatchObject({ screen: "zarn.InitMapScreen" });

  // This cart has no slot, but it has come, and that is enough to say that no times are left.
  act(() => void store.dispatch(GroceryCartActions.getCartDataSuccess(cart)));
  expect(screen.getByRole("button", { name: /No times left/ })).toBeTruthy();
  act(() => {
    store.dispatch(GroceryCartActions.getCartDataSuccess({ ...cart, deliverySlot }));
    store.dispatch(AddressActions.getAddressesSuccess([{ id: 1, area: "Marina", defaultShipping: true }]));
  });
  expect(screen.getByRole("button", { name: /Today .*08:00 – 11:00/ })).toBeTruthy();
  // The second of two quick presses opens nothing.
  await new Promise((resolve) => setTimeout(resolve, 620));
  // The same button now leads to the list of addresses, since there is a default one.
  await press("Deliver to Marina");
  expect(navigator.showModal.mock.lastCall?.[0]).toMatchObject({ screen: "zarn.DailyAddressSelectScreen" });
});

// Neither case has an `area` of its own, so each reaches a later choice for the name.
test.each([{ selectedAddressArea: "Marina" }, { streetAddress: "Villa 7" }])(
  "an address is named by what it has: %j",
  async (address) => {
    const actions = [AddressActions.getAddressesSuccess([{ id: 1, defaultShipping: true, ...address }])];
    await show(<GroceryGlobalInfo navigator={fakeNavigator()} />, { marketplace: "daily", actions });
    // The only value of the case is the text to look for, such as "Villa 7".
    expect(screen.getByText(Object.values(address)[0] ?? "")).toBeTruthy();
  },
);
