/*
 * Opens the sheet against a fake server and checks what a press sends, stores and reports. The
 * helper open prepares the cart's mode, the server's answers and the customer, and returns the
 * shown screen with the sent bodies and the onConfirm mock. The cases cover both directions,
 * signing in halfway and a refusal.
 */
import { Alert } from "react-native";
import { afterEach, expect, test, vi } from "vitest";
import { Refused } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { AddressActions } from "../../../../src/address/AddressActions";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { GroceryCartActions } from "../../GroceryCartActions";
import { groceryBasket } from "../../GroceryCartService";
import { GroceryExperienceSwitchScreen } from "./GroceryExperienceSwitchScreen";

vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
// The basket and the selected marketplace outlive a single test, so both are put back.
afterEach(() => {
  groceryBasket.forget();
  Marketplace._selectedMarketplace = "zarn";
});

const cart = (checkoutMode?: string) => ({ count: 1, items: [{ pskuCode: "milk", qty: 1 }], checkoutMode });
const address = { id: 1, defaultShipping: true, isPhoneVerified: true };
/**
 * Signed in, with a verified phone on the default address: just what isInfoMissing looks for, so a
 * press leads straight to the request.
 */
const signedIn = [CustomerActions.signInSuccess({ id: "C1" }), AddressActions.getAddressesSuccess([address])];

/**
 * The preset answer to checkout-mode/set says AUTO_CHECKOUT whatever was sent, so turning off is
 * checked by the body and by onConfirm, not by the stored mode. Entries in answers replace the
 * presets.
 */
const open = async (mode: string | undefined, answers = {}, actions: object[] = signedIn) => {
  const onConfirm = vi.fn();
  const shown = await showScreen(
    GroceryExperienceSwitchScreen,
    { onConfirm },
    {
      marketplace: "daily",
      answers: { "cart/get": cart(mode), "checkout-mode/set": cart("AUTO_CHECKOUT"), ...answers },
      actions: [...(actions as never[]), GroceryCartActions.getCartDataSuccess(cart(mode))],
    },
  );
  // bodies and asked run in parallel, so the index of a body finds the request that it belongs to.
  const sent = () =>
    shown.server.bodies.filter((_, index) => shown.server.asked[index]?.endsWith("checkout-mode/set"));
  return { ...shown, onConfirm, sent };
};

// The row without a mode shows that an unknown mode is treated as on.
test.each([
  ["MANUAL_CHECKOUT", /Turn on/, "activate", "AUTO_CHECKOUT"],
  ["AUTO_CHECKOUT", /Turn off/, "deactivate", "MANUAL_CHECKOUT"],
  [undefined, /Turn off/, "deactivate", "MANUAL_CHECKOUT"],
])("from %s it leads to the other mode", async (mode, button, page, target) => {
  const { server, sent, onConfirm } = await open(mode);
  expect(server.asked).toContain(`get /catalog/page/autocheckout-${page}`);
  await press(button);
  await settle();
  expect(sent()).toEqual([{ checkoutMode: target }]);
  expect(onConfirm).toHaveBeenCalledExactlyOnceWith(target, expect.anything());
});

test("who signs in on the way gets what was asked for, also where the own cart has it already", async () => {
  const { store, navigator, sent } = await open("MANUAL_CHECKOUT", {}, [CustomerActions.signOutSuccess()]);
  await press(/Turn on/);
  // The press has opened a modal, and its onSuccess is the way back into the change after signing
  // in.
  const [{ passProps }] = navigator.showModal.mock.lastCall as unknown as [
    { passProps: { onSuccess: () => void } },
  ];
  for (const action of signedIn) store.dispatch(action);
  store.dispatch(GroceryCartActions.getCartDataSuccess(cart("AUTO_CHECKOUT")));
  // Goes on with the target of the press, AUTO_CHECKOUT. The cart has that by now, so send stops
  // before the request.
  passProps.onSuccess();
  await settle();
  expect(sent()).toEqual([]);
  expect(store.getState().groceryCart.cartData.checkoutMode).toBe("AUTO_CHECKOUT");
});

test("a refused change is no change", async () => {
  const { onConfirm, store } = await open("MANUAL_CHECKOUT", { "checkout-mode/set": new Refused("No", 409) });
  await press(/Turn on/);
  await settle();
  expect(onConfirm).not.toHaveBeenCalled();
  expect(store.getState().groceryCart.cartData.checkoutMode).toBe("MANUAL_CHECKOUT");
});
