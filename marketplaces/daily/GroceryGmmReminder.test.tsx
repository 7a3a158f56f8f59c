/*
 * Follows a press on the reminder by a customer whose phone has yet to be verified, once for each
 * way to leave that sheet. A list stands for the open sheets: showing one adds to it and
 * dismissing all empties it, so a sheet opened too early would be lost here too.
 */
import { afterEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../shell/testing/fakes";
import { press, settle, show } from "../../shell/testing/showScreen";
import { CustomerActions } from "../../src/account/CustomerActions";
import { AddressActions } from "../../src/address/AddressActions";
import { GroceryCartActions } from "./GroceryCartActions";
import { GroceryGmmReminder } from "./GroceryGmmReminder";

afterEach(() => void vi.useRealTimers());

test.each(["onVerify", "onSkip"])("after the phone (%s) the ways to pay open, and stay", async (end) => {
  // `settle(1000)` can then pass the waits between sheets without real time.
  vi.useFakeTimers();
  const navigator = fakeNavigator();
  const phone = fakePlatform();
  let sheets: { screen: string; passProps: Record<string, () => void> }[] = [];
  navigator.showModal.mockImplementation(async (request) => sheets.push(request as (typeof sheets)[0]));
  phone.navigation.dismissAllModals.mockImplementation(async () => {
    sheets = [];
  });
  // This flag brings the phone's sheet before the ways to pay.
  const address = { id: 1, defaultShipping: true, requiresPhoneVerification: true };
  // The cart below has no `paymentDetails`, so this message can be pressed.
  const errorState = { headerMessage: "Add a way to pay" };
  await show(<GroceryGmmReminder navigator={navigator} />, {
    marketplace: "daily",
    phone,
    actions: [
      CustomerActions.signInSuccess({ id: 1 }),
      AddressActions.getAddressesSuccess([address]),
      GroceryCartActions.getCartDataSuccess({ count: 0, items: [], errorState }),
    ],
  });
  await press("Add a way to pay");
  await settle(1000);
  expect(sheets.map(({ screen }) => screen)).toEqual(["zarn.PhoneVerificationScreen"]);
  sheets[0]?.passProps[end]?.();
  await settle(1000);
  // Exactly one sheet is left: the phone's has been closed, and the new one was opened after that.
  expect(sheets.map(({ screen }) => screen)).toEqual(["zarn.GroceryPaymentMethodsScreen"]);
});
