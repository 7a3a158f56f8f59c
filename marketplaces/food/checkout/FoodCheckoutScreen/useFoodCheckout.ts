/*
 * Creates the checkout and its placement for a mounted screen, loads what they need and ties them
 * to the screen's life. The first effect marks the checkout as mounted, starts the loading and
 * subscribes to events, and its cleanup ends the subscriptions. Rendering follows the checkout's
 * state, and a second effect locks the ways back while a payment is being followed.
 */
import { useEffect, useState } from "react";
import { BackHandler } from "react-native";
import { platform } from "../../../../platform";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { useLaterVisits } from "../../../../src/navigation/laterVisits";
import { ButtonsSet } from "../../../../src/navigation/NavigationKit";
import { RequestState, ScreenState } from "../../../../src/store/states";
import { FoodCheckout } from "../FoodCheckout";
import { FoodPlacement } from "../FoodPlacement";
import { getVIPBanner } from "../getVIPBanner";
import { loadLastUsedPayment } from "../lastUsedPayment";
import { correctAddress } from "../sessionChanges";
import { showVIPCartOverlay } from "../showVIPCartOverlay";
import { trackPageCheckout } from "../trackPageCheckout";
import { useCheckoutState } from "../useCheckoutState";
import type { FoodCheckoutScreenProps } from "./FoodCheckoutScreen";

/** A basket's checkout and its order, for as long as the screen is open. */
export function useFoodCheckout(props: FoodCheckoutScreenProps) {
  const { navigator } = props;
  // The initializer serves the first render, so props that change later don't reach this checkout:
  // another basket needs a new mount.
  const [placement] = useState(() => new FoodPlacement(new FoodCheckout(navigator, props)));
  const { checkout } = placement;
  const state = useCheckoutState(checkout);

  useEffect(() => {
    // Set in the effect because the cleanup sets it to false: an effect that runs again has to put
    // it back.
    checkout.mounted = true;
    // Nothing waits for this, so the last payment may become known before or after the basket.
    void loadLastUsedPayment().then((lastUsedPaymentDetails) => checkout.set({ lastUsedPaymentDetails }));
    const isShown = () => checkout.state.screenState === ScreenState.SUCCESS;
    // What was a basket may have turned out to be an order.
    void Promise.all([placement.load().then(isShown), getVIPBanner(checkout)]).then(([isBasket]) => {
      if (!isBasket) return;
      trackPageCheckout(checkout);
      // `isShown` was asked when the basket had loaded and is asked again now that the banner's
      // request has ended too. In between the customer may have left or begun to order: the visit
      // is still tracked, but no overlay comes up.
      if (isShown() && checkout.mounted && !placement.isPlacing()) showVIPCartOverlay(checkout);
    });
    const subscriptions = [
      EventEmitter.onVipMembershipChanged(() => {
        checkout.refresh();
        void getVIPBanner(checkout);
      }),
      EventEmitter.onRestaurantReloaded(checkout.restaurantReloaded),
      navigator.onAppear(() => {
        // Coming back during a running request skips the address check. It isn't made up for when
        // the request ends, but at the next appearance.
        if (!isShown() || checkout.state.requestState === RequestState.LOADING) return;
        const { addressKey } = checkout.getSelectedAddress();
        // Who has just left the chooser without an address isn't led back there before they order.
        if (addressKey && addressKey !== checkout.refusedAddressKey) correctAddress(checkout);
      }),
      BackHandler.addEventListener("hardwareBackPress", () => {
        // The bank's page, or whatever else lies over this one, is left as usual.
        if (!navigator.screenIsCurrentlyVisible()) return false;
        checkout.state.codeRequest?.finish("left");
        // True tells Android that the press has been dealt with, so nobody leaves in the middle of
        // a payment. False passes it on to the next handler. A waiting request for the bank's code
        // is finished as `left` in both cases.
        return checkout.state.inPaymentFlow;
      }),
    ];
    return () => {
      checkout.mounted = false;
      // Whoever still waits for the bank's code gets an end this way, too, when the screen goes.
      checkout.state.codeRequest?.finish("left");
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [checkout, placement, navigator]);

  useLaterVisits(navigator, checkout.refresh);
  const { inPaymentFlow } = state;
  useEffect(() => {
    // Covers the bar's button and the swipe, while the hardware key is held by the handler above.
    // All three follow `inPaymentFlow` and have to be changed together.
    const back = ButtonsSet.item("back");
    platform.navigation.mergeOptions(navigator.componentId, {
      topBar: { leftButtons: back && [{ ...back, enabled: !inPaymentFlow }] },
      popGesture: !inPaymentFlow,
    });
  }, [navigator, inPaymentFlow]);
  return { checkout, placement, state };
}
