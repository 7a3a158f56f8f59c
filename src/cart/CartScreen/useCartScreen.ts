/*
 * Holds what the cart screen does on each appearance and the state that its body needs.
 * useCartVisits receives load and onAppear, and onAppear is told whether a load is due. It then
 * folds the booklet, ends a checkout session, tracks the page and perhaps offers the trial. The
 * store is read at the moment of use and not subscribed to, so these steps cause no rendering by
 * themselves.
 */
import { useCallback, useState } from "react";
import { useStore } from "react-redux";
import { CheckoutRequestConfig } from "../../checkout/CheckoutRequestConfig";
import { VIPUtil } from "../../membership/VIPUtil";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { AppStore } from "../../store/appStore";
import { ScreenState } from "../../store/states";
import { CartActions } from "../CartActions";
import type { CartData } from "../CartData";
import { useCartVisits } from "../useCartVisits";
import { trackCart, trackCartPage, trackVipBanner } from "./tracking";

/** A day of the membership on trial, offered once. */
function offerOneDay(navigator: ScreenNavigator, store: AppStore): void {
  const { oneDayPush, oneDayPushShown } = store.getState().cart;
  // An empty object counts as no offer, just like an absent one.
  if (oneDayPushShown || !oneDayPush || Object.keys(oneDayPush).length === 0) return;
  void navigator.showOverlay({
    screen: "zarn.VIPCartOverlayScreen",
    passProps: {
      items: oneDayPush.items,
      discount: oneDayPush.discount,
      isOneDay: true,
      viewPlans: () => VIPUtil.showChangePlan(navigator, "/cart"),
    },
  });
  // Marks the offer as shown, which the check above looks at on the next appearance.
  store.dispatch(CartActions.setOneDayPushShown());
}

/** What the main shop's cart does whenever it is shown. */
export function useCartScreen(navigator: ScreenNavigator, componentId: string) {
  const store = useStore() as AppStore;
  const [isCouponBookletCollapsed, setCouponBookletCollapsed] = useState(true);

  // Keeps its identity as long as the store does, so it can be handed on without changing at every
  // render.
  const load = useCallback(
    (dismissMessages?: boolean, isReloading?: boolean) => {
      const onSuccess = (cart?: CartData) => {
        // An answer without a cart is not tracked.
        if (cart) trackCart(cart, store.getState().settings.country.currencyCode);
      };
      store.dispatch(CartActions.getCartData(dismissMessages, isReloading, onSuccess, undefined, true));
    },
    [store],
  );

  const onAppear = (isLoadDue: boolean) => {
    // Taken before the load is dispatched, so the tracking below reports the cart as the customer
    // finds it. A count of 2, or an earlier success with 0, makes the load a reload; a cart never
    // loaded makes it a first one.
    const { cart, customer } = store.getState();
    // What has never been loaded can't stay in sight meanwhile.
    if (isLoadDue) load(undefined, Boolean(cart.count) || cart.screenState === ScreenState.SUCCESS);
    setCouponBookletCollapsed(true);
    CheckoutRequestConfig.destroyCheckoutSession();
    trackCartPage(cart);
    const { loyalty } = customer;
    // The same field decides whether VIPBanner renders, so no impression is counted for a banner
    // that isn't there.
    if (loyalty?.banners?.cart?.topBannerImageUrl) trackVipBanner("promotion_impression", loyalty);
    offerOneDay(navigator, store);
  };
  const isActiveScreen = useCartVisits(navigator, componentId, { load, onAppear });

  return {
    load,
    isActiveScreen,
    isCouponBookletCollapsed,
    toggleCouponBooklet: () => setCouponBookletCollapsed(!isCouponBookletCollapsed),
  };
}
