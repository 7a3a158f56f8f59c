/*
 * Checks the wallet button together with the real payment manager; only the phone beneath them is
 * a fake. One group of tests calls the manager directly and looks at the request that reaches the
 * payment sheet: its rows, its label and its country. The other renders buttons, presses them and
 * follows the outcome back to their handlers. The manager, the store holder and the marketplace
 * keep their state at module level, so each test has to leave them as it found them.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { legacy_createStore } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import { SettingsActions } from "../../marketplace/settings";
import { appStore } from "../../store/appStore";
import { type ApplePayInvoice, ApplePayManager } from "../ApplePayManager";
import { ApplePayButton } from "./ApplePayButton";

let phone: ReturnType<typeof fakePlatform>;
beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
  I18n.configure(...texts);
});
// The store and the two payment handlers outlive a test; left in place, they would give the next
// one a country or a listener that it didn't ask for.
afterEach(() => {
  appStore.set(undefined);
  ApplePayManager.clear();
});

const pay = (invoice: ApplePayInvoice = { total: 90 }) =>
  ApplePayManager.initializePayment({ invoice, currencyCode: "AED" });

// Each case has a name, an invoice and the rows expected, in order. In the second, 100 - 10 - 5 +
// 7.5 + 2.5 = 95, and both discounts turn negative. Amounts of 0 get no row, whether they come as
// numbers or as "0.00".
test.each<[string, ApplePayInvoice, (string | number)[][]]>([
  ["a total alone", { total: 1 }, [["Zarn", 1]]],
  [
    "all amounts",
    { total: 95, subtotal: 100, discountCoupon: 10, discountCredit: 5, feePayment: 7.5, feeShipping: 2.5 },
    [
      ["Subtotal", 100],
      ["Discount", -10],
      ["Credits", -5],
      ["Payment fee", 7.5],
      ["Delivery", 2.5],
      ["Zarn", 95],
    ],
  ],
  ["fees of nothing", { total: 5, feePayment: 0, discountCoupon: 0 }, [["Zarn", 5]]],
  [
    "numbers, also where texts came",
    { total: "1,250.50", discountCoupon: "1,000.00", feePayment: "0.00" } as never,
    [
      ["Discount", -1000],
      ["Zarn", 1250.5],
    ],
  ],
])("the sheet lists %s", async (_, invoice, items) => {
  await pay(invoice);
  const [request] = vi.mocked(phone.applePay.show).mock.calls[0] ?? [];
  // The country is empty because no store is set in these cases.
  expect(request).toEqual({
    countryCode: "",
    currencyCode: "AED",
    items: items.map(([label, amount]) => ({ label, amount })),
  });
});

test.each([true, false])(
  "groceries are paid to a name of their own, in both generations: %s",
  async (isNew) => {
    Marketplace._selectedMarketplace = "daily";
    Marketplace._isDailyV2 = isNew;
    await pay();
    // Put back before the expectation, so that a failing one doesn't leave the later tests in the
    // other marketplace.
    Marketplace._selectedMarketplace = "zarn";
    Marketplace._isDailyV2 = true;
    expect(phone.applePay.show).toHaveBeenCalledWith(
      expect.objectContaining({ items: [{ label: "ZARN DAILY", amount: 90 }] }),
    );
  },
);

test("the sheet gets the shop's country", async () => {
  const store = legacy_createStore(rootReducer);
  store.dispatch(SettingsActions.getSettingsSuccess({ country: { code: "SA" } }));
  appStore.set(store);
  await pay();
  expect(phone.applePay.show).toHaveBeenCalledWith(expect.objectContaining({ countryCode: "SA" }));
});

test("a wallet in trouble counts as none, and one without a card is set up first", async () => {
  phone.applePay.isAvailable.mockRejectedValue(new Error("no wallet"));
  phone.applePay.isConfigured.mockResolvedValue(false);
  const goOn = vi.fn();
  expect(await ApplePayManager.isApplePayAvailable()).toBe(false);
  await ApplePayManager.initializeApplePay(goOn);
  expect(phone.applePay.configure).toHaveBeenCalledOnce();
  expect(goOn).not.toHaveBeenCalled();
});

/**
 * Collects the promise of each payment that a press starts, so that a test can wait until the
 * manager is done with it. Whoever doesn't need that gets an array of its own.
 */
const buttonFor = (payment: Promise<unknown>[] = []) => {
  const outcome = { onPaymentSuccess: vi.fn(), onPaymentFailure: vi.fn() };
  return { outcome, button: <ApplePayButton {...outcome} onPress={() => void payment.push(pay())} /> };
};

test("two presses open one sheet, whose token comes once, to the button that was pressed", async () => {
  const pressed = buttonFor();
  const beneath = buttonFor();
  render(
    <>
      {pressed.button}
      {beneath.button}
    </>,
  );
  const [first] = screen.getAllByRole("button");
  if (!first) throw new Error("No button");
  fireEvent.click(first);
  // The second press renews the button's subscriptions, but the manager ignores its request while
  // the first sheet is open.
  fireEvent.click(first);
  await waitFor(() =>
    expect(pressed.outcome.onPaymentSuccess).toHaveBeenCalledExactlyOnceWith("apple-token"),
  );
  expect(phone.applePay.show).toHaveBeenCalledOnce();
  expect(beneath.outcome.onPaymentSuccess).not.toHaveBeenCalled();
});

test("a failure is told, a closed sheet is none, and a button that is gone hears nothing", async () => {
  const payments: Promise<unknown>[] = [];
  const { outcome, button } = buttonFor(payments);
  const { unmount } = render(button);
  const press = () => fireEvent.click(screen.getByRole("button"));

  phone.applePay.show.mockRejectedValueOnce(new Error("The bank said no"));
  press();
  await Promise.all(payments);
  expect(outcome.onPaymentFailure).toHaveBeenCalledExactlyOnceWith("The bank said no");

  // No token and no error is how a sheet closed by the customer looks; neither handler may hear of
  // it.
  phone.applePay.show.mockResolvedValueOnce(undefined);
  press();
  await Promise.all(payments);
  press();
  // The button goes while its third payment is still under way, so the token arrives after the
  // subscriptions are removed.
  unmount();
  await Promise.all(payments);
  expect(outcome.onPaymentSuccess).not.toHaveBeenCalled();
  expect(outcome.onPaymentFailure).toHaveBeenCalledOnce();
});
