import { useEffect, useEffectEvent, useState } from "react";
import { platform } from "../../platform";
import { EventEmitter } from "../links/EventEmitter";
import { TabBarItemIndex } from "../marketplace/TabBarItemIndex";
import { onLaterVisit } from "../navigation/laterVisits";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { useAppDispatch } from "../store/AppHooks";
import { CartActions } from "./CartActions";

interface CartVisits {
  load: (dismissMessages?: boolean, isReloading?: boolean) => void;
  /** The cart is shown again. It may have been loaded on the way here. */
  onAppear: (isLoadDue: boolean) => void;
}

/**
 * Keeps a cart's screen up to date: each time it is shown, and whenever something says that the cart has changed.
 * Says whether it is being looked at.
 */
export function useCartVisits(navigator: ScreenNavigator, componentId: string, visits: CartVisits): boolean {
  const dispatch = useAppDispatch();
  const [isActiveScreen, setActiveScreen] = useState(false);
  const load = useEffectEvent(visits.load);
  const appear = useEffectEvent(visits.onAppear);

  useEffect(() => {
    let isLoadDue = true;
    const subscriptions = [
      navigator.onAppear(() => {
        dispatch(CartActions.setCartScreenVisibleState(true));
        appear(isLoadDue);
        isLoadDue = true;
        setActiveScreen(true);
      }),
      navigator.onDisappear(() => {
        dispatch(CartActions.setCartScreenVisibleState(false));
        setActiveScreen(false);
      }),
      // Out of sight it is loaded when it appears.
      onLaterVisit(() => {
        if (navigator.screenIsCurrentlyVisible()) load(undefined, true);
      }),
      EventEmitter.onFullCartReload((isReloading) => {
        isLoadDue = false;
        load(undefined, isReloading);
      }),
      platform.navigation.onTabSelected(({ selectedTabIndex, rootComponentIds }) => {
        const isOurs = rootComponentIds[TabBarItemIndex.CART] === componentId;
        const isSelected = selectedTabIndex === TabBarItemIndex.CART;
        if (!isOurs || !isSelected || navigator.screenIsCurrentlyVisible()) return;
        isLoadDue = false;
        load();
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      dispatch(CartActions.clearMessage());
      dispatch(CartActions.clearScreenState());
    };
  }, [navigator, componentId, dispatch]);

  return isActiveScreen;
}
