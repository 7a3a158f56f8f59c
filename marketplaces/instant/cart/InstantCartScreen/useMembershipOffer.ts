import { useEffect } from "react";
import { platform } from "../../../../platform";
import { TabBarItemIndex } from "../../../../src/marketplace/TabBarItemIndex";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { appStore } from "../../../../src/store/appStore";
import { InstantVIPCartOverlayUtil } from "../InstantVIPCartOverlayUtil";

const { INSTANT_CART } = TabBarItemIndex;
/** The cart has been looked at first. */
const DELAY = 800;

/** Offers the membership to who comes to the cart from another tab. */
export function useMembershipOffer(navigator: ScreenNavigator): void {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const subscription = platform.navigation.onTabSelected((event) => {
      const { selectedTabIndex, unselectedTabIndex, rootComponentIds } = event;
      const isHere =
        selectedTabIndex === INSTANT_CART && rootComponentIds[INSTANT_CART] === navigator.componentId;
      if (!isHere || selectedTabIndex === unselectedTabIndex) return;
      const { vipDetails = {}, orderSubtotal } = appStore.getState()?.instantCart.cartData ?? {};
      const { interceptionModal, interceptionModalRepeatIntervalHours: hours } = vipDetails;
      clearTimeout(timer);
      timer = setTimeout(() => {
        if (!navigator.screenIsCurrentlyVisible()) return;
        void InstantVIPCartOverlayUtil.present(
          navigator,
          hours ?? undefined,
          interceptionModal,
          orderSubtotal,
        );
      }, DELAY);
    });
    return () => {
      subscription.remove();
      clearTimeout(timer);
    };
  }, [navigator]);
}
