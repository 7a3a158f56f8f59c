/*
 * Checks the cart summary and the free-shipping tracker as rendered text, against the real reducer
 * and a fake platform. Most tests go through show, which fills a fresh store by dispatching the
 * success actions for loyalty, settings and cart, then renders. Navigation is watched through one
 * fake navigator that the tests share, so its calls have to be cleared between them. Several
 * tables repeat a case with amounts as text, because the server's numbers may come in that form.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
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
import type { ViewableRow } from "../../kit/ViewableItemsHandler";
import { SettingsActions } from "../../marketplace/settings";
import { CartActions } from "../CartActions";
import type { CartData } from "../CartData";
import { FreeShippingTracker } from "../FreeShippingTracker";
import { CartSummary } from "./CartSummary";

/**
 * The two messages differ so that a test can tell which one was chosen, and the word "badge" in
 * the icon's address is what show counts by.
 */
const banners = {
  cart: { cheaperInvoiceMessage: "Cheaper for members", freeInvoiceMessage: "Free for members" },
  misc: { bwIcon: "https://cdn.example/badge.png" },
};
const navigator = fakeNavigator();
/**
 * Filled by the summary while it is mounted. The impression test calls it in place of the list.
 */
const ref = createRef<ViewableRow>();

/**
 * By default the customer is no member and the membership is switched on, the setting in which a
 * fee line may advertise it.
 */
function show(cart: CartData, { isMember = false, isPassOn = true, emi = {} } = {}) {
  const store = legacy_createStore(rootReducer);
  store.dispatch(CustomerActions.getCustomerLoyaltySuccess({ data: { isLoyalCustomer: isMember }, banners }));
  const abTests = { zarn_pass: { config: { enabled: isPassOn } } };
  store.dispatch(
    SettingsActions.getSettingsSuccess({ ab_tests: abTests, country: { currency_name: "AED" }, emi }),
  );
  store.dispatch(CartActions.getCartDataSuccess(cart));
  const { container } = render(
    <Provider store={store}>
      <CartSummary navigator={navigator} ref={ref} />
    </Provider>,
  );
  // Prices contain non-breaking spaces; they become plain ones so that expectations can be typed
  // normally. The badge may be rendered as a source or as a style, so both are looked for.
  return {
    text: container.textContent?.replaceAll("\u00a0", " ") ?? "",
    badges: container.querySelectorAll('[src*="badge"], [style*="badge"]').length,
  };
}

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});
// The navigator outlives each test, and the assertions that it was called exactly once would
// otherwise count earlier calls.
afterEach(() => vi.clearAllMocks());

// Pairs the fee with what a member would pay. With 10 against 0 the line promises free delivery,
// with 10 against 5 a cheaper one; a member who pays 10 sees no promise. The last two rows repeat
// cases as text, where "0.00" would pass for true if it weren't converted.
test.each([
  ["members would pay nothing", 10, 0, {}, "Delivery fee Free for membersAED 10.00", 1],
  ["members would pay less", 10, 5, {}, "Delivery fee Cheaper for membersAED 10.00", 1],
  ["a member pays it", 10, 0, { isMember: true }, "Delivery feeAED 10.00", 0],
  ["it is free for a member", 0, 0, { isMember: true }, "Delivery feeFREE", 1],
  ["it is free for everybody", 0, 0, {}, "Delivery feeFREE", 0],
  ["nobody speaks of the membership", 10, 0, { isPassOn: false }, "Delivery feeAED 10.00", 0],
  ["members would pay less, in words", "10.00", "5.00", {}, "Delivery fee Cheaper for membersAED 10.00", 1],
  ["it is free, in words", "0.00", "0.00", {}, "Delivery feeFREE", 0],
])("a delivery fee where %s", (_, feeShipping, vipShipping, customer, line, badges) => {
  const shown = show({ invoice: { feeShipping, vipShipping } as CartData["invoice"] }, customer);
  expect(shown.text).toContain(line);
  expect(shown.badges).toBe(badges);
});

test("amounts that come as texts are reckoned with like numbers", () => {
  const invoice = { discountCoupon: "1,000.00", cashbackCoupon: "0.00", feeDartex: "1,250.50" } as never;
  const { text } = show({ coupon: { code: "BIG" }, invoice });
  // The discount is shown with a minus, and the thousands separator must survive the conversion to
  // a number and back.
  expect(text).toMatch(/BIG\D*- AED 1,000\.00/);
  expect(text).toContain("1,250.50");
  // Looks for a zero amount standing on its own. The end of "1,000.00" doesn't match, since a
  // digit precedes its "0.00", so a hit would mean that the zero cashback got a row.
  expect(text).not.toMatch(/[^\d]0\.00/);
});

// The delivery fee gets an empty details object, which must count as no details. The import fee's
// overlay receives the whole breakdown, with its own total as the amount.
test("a fee with details explains itself; one without doesn't offer to", () => {
  const importFeeGroupDetails = { title: "Import fees", totalFees: "AED 4", groups: [{ title: "Duty" }] };
  show({ invoice: { feeShipping: 10, customs: 4 }, shippingFeeGroupDetails: {}, importFeeGroupDetails });
  fireEvent.click(screen.getByRole("button", { name: /^Import fee/ }));
  expect(navigator.showOverlay).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.FeeBreakdownOverlayScreen",
    passProps: { feeAmount: "AED 4", breakdown: importFeeGroupDetails },
  });
  expect(screen.queryByRole("button", { name: /^Delivery fee/ })).toBeNull();
});

// The settings used here lead to the newer coupon centre, so older coupons alone don't bring up
// the button. A single raffle doesn't either, because it already stands beside it.
test.each<[string, CartData["couponTray"], boolean]>([
  ["older coupons, which it doesn't show", { coupons: [{ code: "A" }] }, false],
  ["newer coupons", { couponsV2: [{ code: "A" }] }, true],
  ["a bank's offer", { bankDiscounts: [{ header: "10% off" }] }, true],
  ["the raffle that stands in the cart", { raffles: [{ code: "R" }] }, false],
])("the way to the coupon centre with %s", (_, couponTray, isShown) => {
  show({ couponTray });
  expect(screen.queryByRole("button", { name: /available offers/ }) !== null).toBe(isShown);
});

// The third column is what the plans screen should receive, and undefined means that there is no
// link at all. A bare true still opens the screen, with an empty list.
test.each<[string, CartData["emiPlans"], unknown]>([
  ["that are there", [{ bankName: "Palm Bank" }], [{ bankName: "Palm Bank" }]],
  ["that are only said to be there", true, []],
  ["of which there are none", [], undefined],
])("banks' plans %s", (_, emiPlans, handedOn) => {
  show({ emiPlans, invoice: { total: 1200 } }, { emi: { is_enabled: emiPlans === true || undefined } });
  const link = screen.queryByRole("link", { name: "See the plans" });
  expect(link !== null).toBe(handedOn !== undefined);
  // Without a link there is nothing to click, and its absence has just been checked.
  if (!link) return;
  fireEvent.click(link);
  expect(navigator.showModal).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.EMILearnMoreScreen",
    passProps: { currencyName: "AED", emiPlans: handedOn, filterKeys: undefined },
  });
});

// The row goes out of sight, in, out and in again, and the second entry must not be counted. The
// spy's return value replaces the real tracking.
test("the offers beside the coupon count as seen once", () => {
  const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
  show({ couponTray: { bankDiscounts: [{ header: "10% off" }] } });
  for (const isVisible of [false, true, false, true]) act(() => ref.current?.onViewableChanged?.(isVisible));
  expect(track.mock.calls).toEqual([["coupon_centre_impression", { pn: "page_cart" }]]);
});

// What is missing is the minimum less the subtotal: 200 − 150 = 50, and 2000 − "1,250.00" = 750.
// Above the minimum the progress stops at 200 / 200. A minimum of 0 means free delivery without a
// bar, while an absent or null one shows nothing, and neither does an empty cart.
test.each([
  [200, 150, "Add AED 50.00 more and get FREE delivery", "150 / 200"],
  [200, 250, "Your order is delivered for free", "200 / 200"],
  [0, 250, "Your order is delivered for free", undefined],
  [200, 0, "", undefined],
  [2000, "1,250.00" as never, "Add AED 750.00 more", "1250 / 2000"],
  ["1,000.00" as never, 150, "Add AED 850.00 more", "150 / 1000"],
  [undefined, 150, "", undefined],
  [null as never, 150, "", undefined],
])("free delivery from %s with %s in the cart", (free_shipping_min, subtotal, text, progress) => {
  const store = legacy_createStore(rootReducer);
  const country = { currency_name: "AED", free_shipping_min, show_shipping_tracker: true };
  store.dispatch(SettingsActions.getSettingsSuccess({ country }));
  const { container } = render(
    <Provider store={store}>
      <FreeShippingTracker subtotal={subtotal} />
    </Provider>,
  );
  const shown = container.textContent?.replaceAll("\u00a0", " ");
  // Every text contains the empty string, so the cases that expect nothing need an exact
  // comparison.
  if (text) expect(shown).toContain(text);
  else expect(shown).toBe("");
  expect(screen.queryByRole("progressbar")?.getAttribute("aria-label") ?? undefined).toBe(progress);
});
