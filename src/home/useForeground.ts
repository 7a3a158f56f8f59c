/*
 * Tells the home whether the app is in front and refreshes account, nudge, cart and whoami data
 * when it becomes active again. The hook hands each state change to the watcher first, then
 * derives the flag it returns. The watcher remembers the previous state and the time of leaving in
 * its closure, so it has to outlive single renders.
 */
import { useEffect, useMemo, useRef, useState } from "react";
import { AppState, Platform } from "react-native";
import { GroceryCartActions } from "../../marketplaces/daily/GroceryCartActions";
import { platform } from "../../platform";
import { AddressActions } from "../address/AddressActions";
import { CartActions } from "../cart/CartActions";
import { ImageCache } from "../device/ImageCache";
import { EventEmitter } from "../links/EventEmitter";
import { ExperienceUtil } from "../marketplace/ExperienceUtil";
import { Marketplace } from "../marketplace/Marketplace";
import type { WhoamiData } from "../marketplace/WhoamiData";
import { WhoamiActions } from "../marketplace/whoami";
import { TrackingAuthorization } from "../webview/TrackingAuthorization";
import type { HomeContext } from "./HomeContext";
import { refreshSoon } from "./refreshSoon";
import { leaveIdleMarketplace, loadAccountBlocks, presentNudge } from "./startUp";

/** A customer who was away for so long may be at another address, which other restaurants deliver to. */
const LONG_ABSENCE = 300_000;
const UNTIL_ACTIVE_ON_IOS = 500;

/** Brings the app up to date whenever the customer comes back to it. Answers whether it is in front. */
export function useForeground(home: HomeContext): boolean {
  const { navigator, store } = home;
  // Starts false, so what depends on the flag waits for the timer below or for the first change to
  // active.
  const [isScreenActive, setScreenActive] = useState(false);
  // A ref, since the answer needs no render and the listener has to read its latest value.
  const isTrackingAnswered = useRef(false);

  useEffect(() => {
    const isIOS = Platform.OS === "ios";
    const timer = setTimeout(
      () => setScreenActive(!isIOS || navigator.screenIsCurrentlyVisible()),
      isIOS ? UNTIL_ACTIVE_ON_IOS : 0,
    );
    const { trackingAuthorization } = store.getState().settings.appPermissions;
    if (trackingAuthorization) {
      void TrackingAuthorization.requestPermission(navigator, () => {
        isTrackingAnswered.current = true;
      });
    }
    return () => clearTimeout(timer);
  }, [navigator, store]);

  // A new home object makes a new watcher that has forgotten when the customer left, so callers
  // should keep the same object between renders.
  const watcher = useMemo(() => watchAppState(home), [home]);
  useEffect(() => {
    // While the tracking question is open on iOS, becoming active counts only if the home itself
    // is visible.
    const isActive = () => {
      const { trackingAuthorization } = store.getState().settings.appPermissions;
      const isAsking = Platform.OS === "ios" && trackingAuthorization && !isTrackingAnswered.current;
      return !isAsking || navigator.screenIsCurrentlyVisible();
    };
    const subscription = AppState.addEventListener("change", (state) => {
      watcher(state);
      if (state === "active") setScreenActive(isActive());
      else if (state === "inactive" || state === "background") setScreenActive(false);
    });
    return () => subscription.remove();
  }, [watcher, navigator, store]);

  return isScreenActive;
}

/**
 * Makes the address from the fresh whoami answer the sole, default one before the catalog reloads;
 * the reload happens even without an address.
 */
function selectNearbyAddress({ store }: HomeContext, whoami: WhoamiData): void {
  const address = ExperienceUtil.getCurrentExperience(whoami)?.selectedAddress;
  if (address) store.dispatch(AddressActions.getAddressesSuccess([{ ...address, defaultShipping: true }]));
  EventEmitter.catalogReload();
}

/** What to do at each change of the app's state. */
export function watchAppState(home: HomeContext): (state: string) => void {
  const { store } = home;
  // Empty until the first change, which counts as coming from active when the customer leaves.
  let prevAppState = "";
  let inactiveChangeTime: number | undefined;

  const refresh = (): void => {
    const wasLongAway =
      inactiveChangeTime !== undefined &&
      prevAppState !== "inactive" &&
      Date.now() - inactiveChangeTime >= LONG_ABSENCE;
    inactiveChangeTime = undefined;
    store.dispatch(
      Marketplace.isFood() && wasLongAway
        ? WhoamiActions.getWhoami(
            (whoami) => selectNearbyAddress(home, whoami),
            () => undefined,
            true,
          )
        : WhoamiActions.getWhoami(),
    );
  };

  // prevAppState still holds the state before this return, as it is updated last. A short
  // interruption that went only to inactive therefore skips the cart requests, while a return from
  // background makes them.
  const comeBack = (): void => {
    presentNudge(home);
    refreshSoon(refresh);
    if (prevAppState !== "inactive") {
      if (Marketplace.isDaily()) store.dispatch(CartActions.getCartData());
      if (Marketplace.isGrocery()) {
        store.dispatch(GroceryCartActions.getCartData(false, { screen: "checkout_screen" }));
      }
    }
    loadAccountBlocks(home);
    leaveIdleMarketplace(home);
    void ImageCache.preloadExperienceSwitcherImages();
  };

  return (state) => {
    if (state === "active") comeBack();
    else if (state === "inactive" || state === "background") {
      // Only the time away counts, not what was spent in the marketplace before.
      if (prevAppState === "" || prevAppState === "active") Marketplace.setMarketplaceLastActiveTime();
      // Each step of leaving overwrites the time: inactive at second 0 and background at second 2
      // count from second 2.
      inactiveChangeTime = Date.now();
    }
    if (state === "background" && Platform.OS === "ios") platform.application.refreshWidgets();
    prevAppState = state;
  };
}
