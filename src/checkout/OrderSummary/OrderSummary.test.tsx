/*
 * Checks the order summary as text: the invitation to the membership, free delivery for members
 * and the sign of credits. Customer, banners and currency reach the component through a real
 * store, which show fills by dispatching success actions before it renders.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { CustomerActions } from "../../account/CustomerActions";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { SettingsActions } from "../../marketplace/settings";
import { OrderSummary, type OrderSummaryProps } from "./OrderSummary";

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});
afterEach(() => vi.restoreAllMocks());

const banners = {
  cart: { freeInvoiceMessage: "Free for members" },
  misc: { bwIcon: "https://cdn.example/badge.png" },
};

/**
 * Each call makes its own store and reads only its own container, so a test can render several
 * times without mixing the results. Non-breaking spaces become plain ones so that expectations can
 * be typed normally. A badge is counted whether its URL ends up in src or in a style.
 */
function show(props: OrderSummaryProps, isLoyalCustomer = false) {
  const store = legacy_createStore(rootReducer);
  store.dispatch(CustomerActions.getCustomerLoyaltySuccess({ data: { isLoyalCustomer }, banners }));
  store.dispatch(SettingsActions.getSettingsSuccess({ country: { currency_name: "AED" } }));
  const { container } = render(
    <Provider store={store}>
      <OrderSummary {...props} />
    </Provider>,
  );
  return {
    text: container.textContent?.replaceAll("\u00a0", " ") ?? "",
    badges: container.querySelectorAll('[src*="badge"], [style*="badge"]').length,
  };
}

test("invites to the membership that would save the delivery fee, where it can lead there", () => {
  const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
  const navigator = fakeNavigator();
  // Delivery costs 10, but 0 for members, so there is something to save. Without a navigator the
  // invitation has nowhere to lead and is left out.
  const invoice = { feeShipping: 10, vipShipping: 0, total: 60 };
  expect(show({ invoice }).text).not.toContain("members");
  show({ invoice, navigator });
  const words = screen.getByRole("link", { name: "Free for members" });
  for (const part of [words, document.querySelector('[src*="badge"], [style*="badge"]') ?? words]) {
    // Cleared before each click, so the words and the badge must each track exactly one event.
    track.mockClear();
    fireEvent.click(part);
    expect(track.mock.calls).toEqual([
      ["checkout_summary_zarnone_button", { is_loyalty: 0, plan_code: "", is_trial: 0 }],
    ]);
  }
  expect(navigator.showModal.mock.lastCall?.[0]).toMatchObject({ passProps: { source: "/checkout" } });
});

// The free delivery is shown in both places, the badge only in the checkout. Neither has a button,
// even though group details are passed.
test.each([
  [true, 1],
  [false, 0],
])("a member's free delivery (in the checkout: %s)", (isCheckout, badges) => {
  const details = { message: "Two parcels" };
  const shown = show({ invoice: { feeShipping: 0 }, isCheckout, shippingFeeGroupDetails: details }, true);
  expect(shown.text).toContain("Delivery feeFREE");
  expect(shown.badges).toBe(badges);
  expect(screen.queryByRole("button")).toBeNull();
});

// The same amount as a positive number, a negative one and a string with a thousands separator
// must give one text, with a single minus sign.
test("credits are taken off, whichever sign they come with", () => {
  for (const discountCredit of [1020, -1020, "1,020.00" as never]) {
    expect(show({ invoice: { discountCredit, total: 30 } }).text).toContain("Credits- AED 1,020.00");
  }
});
