import { useCallback, useEffect, useState } from "react";
import { GroceryAnalytics } from "../../../../src/analytics/GroceryAnalytics";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppDispatch } from "../../../../src/store/AppHooks";
import { appStore } from "../../../../src/store/appStore";
import { GroceryCartActions } from "../../GroceryCartActions";
import { useCoupon } from "./useCoupon";

/** Keeps the cart up to date: each time it is shown, and whenever something says that it has changed. */
export function useGroceryCart(navigator: ScreenNavigator) {
  const dispatch = useAppDispatch();
  const coupon = useCoupon();
  const { setActive } = coupon.entry;
  /** Counts the loads: each shows again what the customer has closed. */
  const [round, setRound] = useState(0);

  const loadData = useCallback(
    ({ isReloading }: { isReloading: boolean }) => {
      dispatch(
        GroceryCartActions.getCartData(isReloading, { screen: "cart_screen" }, (_, cart) => {
          if (cart) {
            const skus = (cart.items ?? []).flatMap((item) => item?.sku ?? []);
            GroceryAnalytics.trackCartView(cart.deliverySlot?.code, skus);
          }
          setRound((before) => before + 1);
          setActive(false);
        }),
      );
    },
    [dispatch, setActive],
  );

  useEffect(() => {
    /** What the customer sees stays in sight meanwhile. */
    const load = () =>
      loadData({ isReloading: Boolean(appStore.getState()?.groceryCart.cartData.items.length) });
    const subscriptions = [navigator.onAppear(load), EventEmitter.onFullCartReload(load)];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [navigator, loadData]);

  return { coupon, loadData, round };
}
