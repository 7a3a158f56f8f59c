/*
 * Runs the coupon sheet against the app's real root reducer, with a fake platform and fake
 * navigators. Each test goes through open, which fills the store with settings and a cart before
 * rendering, then hands back the spies and a way to answer a coupon request. What closes the sheet
 * is a change in the store, so the tests dispatch actions and then watch dismissOverlay on the
 * sheet's own navigator.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { SettingsActions } from "../../marketplace/settings";
import { CartActions } from "../CartActions";
import type { CartData } from "../CartData";
import { DiscountOffersScreen } from "./DiscountOffersScreen";

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});
afterEach(() => vi.restoreAllMocks());

function open(cart: CartData, look?: Record<string, number>) {
  const store = legacy_createStore(rootReducer);
  if (look) {
    store.dispatch(SettingsActions.getSettingsSuccess({ ab_tests: { coupon_center_v3: { config: look } } }));
  }
  store.dispatch(CartActions.getCartDataSuccess(cart));
  // The spy comes after the seeding dispatches, so the counts below start at zero and hold only
  // what the screen or a test sends.
  const dispatch = vi.spyOn(store, "dispatch");
  const [navigator, parentNavigator] = [fakeNavigator(), fakeNavigator()];
  render(
    <Provider store={store}>
      <DiscountOffersScreen navigator={navigator} componentId="sheet" parentNavigator={parentNavigator} />
    </Provider>,
  );
  const answer = (coupon: CartData["coupon"]) =>
    act(() => store.dispatch(CartActions.applyCartCouponSuccess({ coupon })));
  return { store, dispatch, navigator, parentNavigator, answer };
}

/**
 * Closing may reach the navigator late, so a check that it did not happen needs time to pass
 * first. Checked at once, it would succeed even for a sheet about to close.
 */
const soon = () => new Promise((resolve) => setTimeout(resolve, 600));

test("a refused code leaves the sheet open, an accepted one closes it", async () => {
  const { navigator, answer } = open({});
  answer({ code: "BIG15", error: "Add more" });
  await soon();
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
  answer({ code: "HELLO10" });
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalledOnce());
});

test("opened beside a valid coupon, the sheet stays until something changes", async () => {
  const { store, navigator } = open({ coupon: { code: "HELLO10" } });
  await soon();
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
  // The request alone must close the sheet: it changes a value the screen watches while the coupon
  // still counts as applied.
  act(() => void store.dispatch(CartActions.removeCartCoupon()));
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalledOnce());
});

test("coupons apply, unless they are locked; a members' coupon leads to the membership", async () => {
  const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
  // Also locked, like BIG, but the extra fields turn its button from "Apply" into "Try free".
  const members = { state: "locked", validCustomerType: "zarn_one", hasZarnOneHurdle: true };
  const { dispatch, navigator, parentNavigator } = open({
    couponTray: {
      couponsV2: [{ code: "FREE" }, { code: "BIG", state: "locked" }, { code: "ONE", ...members }],
    },
  });
  const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
  press("Apply: BIG");
  expect(dispatch).not.toHaveBeenCalled();
  press("Apply: FREE");
  expect(dispatch).toHaveBeenCalledExactlyOnceWith(CartActions.applyCartCoupon("FREE", true));
  // The list holds all calls so far, so pressing the locked BIG tracked nothing either. The second
  // name is the one sent by the screen's own onCouponApply.
  expect(track.mock.calls.map(([name]) => name)).toEqual([
    "page_coupon_centre_cta",
    "coupon_centre_taptoapply",
  ]);
  press("Try free: ONE");
  expect(parentNavigator.push).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.VIPSubscriptionScreen",
    passProps: { source: "/" },
  });
  await waitFor(() => expect(navigator.dismissOverlay).toHaveBeenCalledOnce());
  // Still the one dispatch for FREE: the members' coupon leads away without being applied.
  expect(dispatch).toHaveBeenCalledOnce();
});

test.each([
  ["without a word about it", undefined, ["Coupons and offers", "Coupons", "Bank offers"], "NEW"],
  ["by a test", { showCouponCenterV3: 0 }, ["Coupons and offers", "Coupons", "Bank offers"], "OLD"],
])("the look chosen %s", (_, look, headings, code) => {
  open(
    {
      couponTray: { coupons: [{ code: "OLD" }], couponsV2: [{ code: "NEW" }], raffles: [{ code: "LUCKY" }] },
      cobrandCashbackMessage: "5% back",
    },
    look,
  );
  expect(screen.getAllByRole("heading").map(({ textContent }) => textContent)).toEqual(headings);
  // Both codes are in the tray, so finding just one of them shows that the other list was left
  // out.
  expect(["OLD", "NEW"].filter((one) => screen.queryByText(one))).toEqual([code]);
});
