/*
 * Checks when the hook picks a card without the customer asking. Each row fills a real store with
 * two cards, a wallet of 50 and a preview, and then reads what the stubbed orderPreview was asked
 * for. With a total of 60 the wallet falls 10 short, so a card is taken; with 40 it covers
 * everything and nothing is asked.
 */
import { renderHook } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../app/configureStore";
import { PaymentCardActions } from "../../payment/PaymentCardActions";
import { CheckoutActions } from "../CheckoutActions";
import { usePaymentChoice } from "./usePaymentChoice";

beforeEach(() => providePlatform(fakePlatform()));

test.each([
  ["cc_zarnpay", {}, true],
  ["cc_zarnpay", { selectCards: false }, false],
  ["zarnpay_wallet", { invoice: { total: 60 } }, true],
  ["zarnpay_wallet", { invoice: { total: 40 } }, false],
  ["cod", {}, false],
])("%s with %o and 50 in the wallet takes a card by itself: %s", (paymentMethod, preview, takesCard) => {
  const store = configureStore();
  store.dispatch(PaymentCardActions.getPaymentCardsSuccess([{ id: "1" }, { id: "2", isDefault: true }]));
  store.dispatch(CheckoutActions.getZarnPayWalletSuccess({ balance: 50 }));
  store.dispatch(CheckoutActions.orderPreviewSuccess({ paymentMethod, ...preview }));
  const orderPreview = vi.fn();
  const { checkout } = store.getState();
  renderHook(() => usePaymentChoice({ checkout, orderPreview } as never), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // Card 2 is expected because it is marked as the default. The whole list of calls is compared,
  // so a second request would fail as well.
  expect(orderPreview.mock.calls.map(([wish]) => wish)).toEqual(
    takesCard ? [{ paymentMethod, paymentId: "2" }] : [],
  );
});
