/*
 * Presents the membership overlay a moment after the press that led to the cart. One effect turns
 * the screen's coming and going into `pressedAt`; the other starts a timer once there is a press
 * and the cart is loaded, and clears it when either changes.
 */
import { useEffect, useState } from "react";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { tabPress } from "../../../../src/navigation/tabPress";
import { appStore } from "../../../../src/store/appStore";
import { InstantVIPCartOverlayUtil } from "../InstantVIPCartOverlayUtil";

/** The cart has been looked at first. */
const DELAY = 800;

/** Offers the membership to who comes to the cart from another tab, once the cart has been loaded. */
export function useMembershipOffer(navigator: ScreenNavigator, isLoaded: boolean): void {
  const [pressedAt, setPressedAt] = useState<number>();
  useEffect(() => {
    const subscriptions = [
      navigator.onAppear(() => setPressedAt(tabPress.take(navigator.componentId))),
      navigator.onDisappear(() => setPressedAt(undefined)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [navigator]);

  useEffect(() => {
    if (pressedAt === undefined || !isLoaded) return;
    // The cart is read when the timer fires, so the offer goes by the latest subtotal.
    const offer = () => {
      const { vipDetails = {}, orderSubtotal } = appStore.getState()?.instantCart.cartData ?? {};
      const { interceptionModal, interceptionModalRepeatIntervalHours: hours } = vipDetails;
      void InstantVIPCartOverlayUtil.present(navigator, hours, interceptionModal, orderSubtotal);
    };
    // The delay counts from the press, not from the load: pressed at 1000 and loaded at 1500, it
    // waits 300. Loaded at 2500 the result is -700, which a timer treats as 0.
    const timer = setTimeout(offer, pressedAt + DELAY - Date.now());
    return () => clearTimeout(timer);
  }, [navigator, pressedAt, isLoaded]);
}
