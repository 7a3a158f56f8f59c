import { useCallback, useEffect, useState } from "react";
import { useStore } from "react-redux";
import { platform } from "../../../platform";
import { CheckoutRequestConfig } from "../../checkout/CheckoutRequestConfig";
import { EventEmitter } from "../../links/EventEmitter";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import { VIPUtil } from "../../membership/VIPUtil";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { AppStore } from "../../store/appStore";
import { ScreenState } from "../../store/states";
import { CartActions } from "../CartActions";
import type { CartData } from "../CartData";
import { trackCart, trackCartPage, trackVipBanner } from "./tracking";

/** A day of the membership on trial, offered once. */
function offerOneDay(navigator: ScreenNavigator, store: AppStore): void {
  const { oneDayPush, oneDayPushShown } = store.getState().cart;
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
  store.dispatch(CartActions.setOneDayPushShown());
}

/** Keeps the cart up to date: each time it is shown, and whenever something says that it has changed. */
export function useCartScreen(navigator: ScreenNavigator, componentId: string) {
  const store = useStore() as AppStore;
  const [isActiveScreen, setActiveScreen] = useState(false);
  const [isCouponBookletCollapsed, setCouponBookletCollapsed] = useState(true);

  const load = useCallback(
    (dismissMessages?: boolean, isReloading?: boolean) => {
      const onSuccess = (cart?: CartData) => {
        if (cart) trackCart(cart, store.getState().settings.country.currencyCode);
      };
      store.dispatch(CartActions.getCartData(dismissMessages, isReloading, onSuccess, undefined, true));
    },
    [store],
  );

  useEffect(() => {
    let shouldLoadOnAppear = true;
    const appear = () => {
      const { cart, customer } = store.getState();
      store.dispatch(CartActions.setCartScreenVisibleState(true));
      // What has never been loaded can't stay in sight meanwhile.
      if (shouldLoadOnAppear)
        load(undefined, Boolean(cart.count) || cart.screenState === ScreenState.SUCCESS);
      shouldLoadOnAppear = true;
      setActiveScreen(true);
      setCouponBookletCollapsed(true);
      CheckoutRequestConfig.destroyCheckoutSession();
      trackCartPage(cart);
      const { loyalty } = customer;
      if (loyalty?.banners?.cart?.topBannerImageUrl) trackVipBanner("promotion_impression", loyalty);
      offerOneDay(navigator, store);
    };
    const subscriptions = [
      navigator.onAppear(appear),
      navigator.onDisappear(() => {
        store.dispatch(CartActions.setCartScreenVisibleState(false));
        setActiveScreen(false);
      }),
      EventEmitter.onFullCartReload((isReloading) => {
        shouldLoadOnAppear = false;
        load(undefined, isReloading);
      }),
      platform.navigation.onTabSelected(({ selectedTabIndex, rootComponentIds }) => {
        const isOurs = rootComponentIds[TabBarItemIndex.CART] === componentId;
        const isSelected = selectedTabIndex === TabBarItemIndex.CART;
        if (!isOurs || !isSelected || navigator.screenIsCurrentlyVisible()) return;
        shouldLoadOnAppear = false;
        load();
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      store.dispatch(CartActions.clearMessage());
      store.dispatch(CartActions.clearScreenState());
    };
  }, [navigator, componentId, store, load]);

  return {
    load,
    isActiveScreen,
    isCouponBookletCollapsed,
    toggleCouponBooklet: () => setCouponBookletCollapsed(!isCouponBookletCollapsed),
  };
}
