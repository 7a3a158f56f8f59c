/*
 * Supplies the cart screen with its loading, sign-in and coupon booklet state. useCartVisits is
 * given load and onAppear, and its result tells whether the screen is active. Loading goes through
 * a store action, and the cart itself is not part of what the hook returns; the success callback
 * here serves tracking alone.
 */
import { useCallback, useState } from "react";
import { useStore } from "react-redux";
import { customerStatusHandler } from "../../../../../src/account/customerStatusHandler";
import { Analytics } from "../../../../../src/analytics/Analytics";
import { AnalyticsBraze } from "../../../../../src/analytics/AnalyticsBraze";
import { CartActions } from "../../../../../src/cart/CartActions";
import type { CartData } from "../../../../../src/cart/CartData";
import { mostValuable } from "../../../../../src/cart/CartScreen/tracking";
import { useCartVisits } from "../../../../../src/cart/useCartVisits";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import type { AppStore } from "../../../../../src/store/appStore";
import { type MonthlySpending, useMonthlySpending } from "../useMonthlySpending";

export interface DailyCart extends MonthlySpending {
  navigator: ScreenNavigator;
  load: (dismissMessages?: boolean, isReloading?: boolean) => void;
  /** Leads a guest to the cart that they have as a customer. */
  signIn: () => void;
  isActiveScreen: boolean;
  isCouponBookletCollapsed: boolean;
  toggleCouponBooklet: () => void;
}

/** Loads the cart and the month's spending whenever the cart is shown. */
export function useDailyCart(navigator: ScreenNavigator, componentId: string): DailyCart {
  const store = useStore() as AppStore;
  const [isCouponBookletCollapsed, setCouponBookletCollapsed] = useState(true);
  const monthlySpending = useMonthlySpending();
  const { getMonthlySpendingsData } = monthlySpending;

  // Depends on the store alone, so its identity stays the same from render to render. Both flags
  // are handed to the action unchanged.
  const load = useCallback(
    (dismissMessages?: boolean, isReloading?: boolean) => {
      const onSuccess = (cart?: CartData) => {
        // A success that brings no cart is not tracked.
        if (!cart) return;
        const { currencyCode } = store.getState().settings.country;
        // The cart is spread last, so a currencyCode of its own would win over the country's.
        Analytics.trackPage("cart", {}, { currencyCode, ...cart });
        AnalyticsBraze.trackPage("cart", mostValuable(cart.items));
      };
      store.dispatch(CartActions.getCartData(dismissMessages, isReloading, onSuccess, undefined, true));
    },
    [store],
  );
  // Runs for an appearance of the screen. The booklet folds up again even when no load is due.
  const onAppear = (isLoadDue: boolean) => {
    if (isLoadDue) {
      load(undefined, true);
      void getMonthlySpendingsData();
    }
    setCouponBookletCollapsed(true);
  };
  const isActiveScreen = useCartVisits(navigator, componentId, { load, onAppear });
  return {
    ...monthlySpending,
    navigator,
    load,
    // Both callbacks are wrapped so that arguments from the handler cannot be mistaken for load's
    // flags.
    signIn: () =>
      customerStatusHandler(
        navigator,
        () => load(),
        () => load(),
      ),
    isActiveScreen,
    isCouponBookletCollapsed,
    toggleCouponBooklet: () => setCouponBookletCollapsed(!isCouponBookletCollapsed),
  };
}
