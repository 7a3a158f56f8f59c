/*
 * Loads the cart, the credits and, for automatic checkout, the delivery times when the checkout
 * opens, and loads cart and credits again on a full reload event. The cart goes to the store; the
 * balance and the times are kept here and returned with one common loading flag.
 */
import { useCallback, useEffect, useEffectEvent, useState } from "react";
import { GroceryAnalytics } from "../../../../src/analytics/GroceryAnalytics";
import { useAPI } from "../../../../src/api/useAPI";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { useAppDispatch } from "../../../../src/store/AppHooks";
import { appStore } from "../../../../src/store/appStore";
import { ScreenState } from "../../../../src/store/states";
import { amountOf } from "../../../../src/utils/amountOf";
import { useIsHere } from "../../../../src/utils/useIsHere";
import { GroceryCartActions } from "../../GroceryCartActions";
import type { GroceryDeliverySlotsData } from "../../GroceryCartData";
import { GroceryCartService } from "../../GroceryCartService";
import { GroceryUtils } from "../../GroceryUtils";
import { isAutoCheckout } from "../../isAutoCheckout";
import { GroceryCheckoutService } from "../GroceryCheckoutService";

const cartNow = () => appStore.getState()?.groceryCart.cartData;

/** What the checkout shows beside the cart: credits, and the times for which the shop orders by itself. */
export function useCheckoutLoads() {
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const loadCart = useCallback(
    () => void dispatch(GroceryCartActions.getCartData(true, { screen: "checkout_screen" })),
    [dispatch],
  );
  const [config, configState, , , loadBalance] = useAPI(
    GroceryCheckoutService.getGlobalPaymentConfig,
    undefined,
  );

  const [offer, setOffer] = useState<GroceryDeliverySlotsData>();
  // Read once, at the first render. Starting as true covers the checkout from the beginning,
  // before the request for the times has gone out.
  const [isLoadingsSlots, setLoadingsSlots] = useState(() => isAutoCheckout(cartNow()?.checkoutMode));
  const open = useEffectEvent(() => {
    const { deliverySlot, items = [], fees, orderSubtotal } = cartNow() ?? {};
    // Tracked before loadCart, so it describes the cart the customer came with.
    GroceryAnalytics.trackCheckoutView(
      deliverySlot?.code,
      items.flatMap(({ sku }) => sku ?? []),
      (fees ?? []).flatMap((fee) => fee?.code ?? []),
      orderSubtotal,
    );
    loadCart();
    if (!isLoadingsSlots) return;
    // Ends the wait with or without an answer: after a failure the checkout opens without the
    // times and no error is shown.
    const take = (answer?: GroceryDeliverySlotsData) => {
      if (!isHere()) return;
      if (answer) setOffer(answer);
      setLoadingsSlots(false);
    };
    GroceryCartService.getCartDeliverySlots().then(
      ({ data }) => take(data),
      () => take(),
    );
  });
  // Runs again if either function changes, which would also repeat the tracking and the first
  // loads; that is why loadCart is memoized.
  useEffect(() => {
    open();
    const subscription = EventEmitter.onFullCheckoutReload(() => {
      loadCart();
      void loadBalance();
    });
    return () => subscription.remove();
  }, [loadCart, loadBalance]);

  return {
    loadCart,
    zarnCreditsBalance: amountOf(config?.zarnCreditsBalance),
    isLoading: configState === ScreenState.LOADING || isLoadingsSlots,
    earliestAutoCheckoutSlot: offer?.earliestAutoCheckoutSlot,
    firstManualCheckoutSlot: GroceryUtils.getFirstManualCheckoutSlot(offer?.deliverySlots ?? undefined),
    /** Gets what the sheet with the times has loaded. */
    setOffer,
  };
}
