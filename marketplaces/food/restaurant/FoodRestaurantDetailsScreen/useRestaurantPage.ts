/*
 * Ties a `RestaurantPage` to the life of its screen: made at the first render, loaded on mount,
 * closed on unmount. Reappearing, reload events and a long absence may load it again, and its
 * state comes back through `useSyncExternalStore`. After a successful load a second effect opens
 * one dish and scrolls to another, each at most once.
 */
import { type RefObject, useCallback, useEffect, useRef, useState, useSyncExternalStore } from "react";
import { AppState } from "react-native";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { ScreenState } from "../../../../src/store/states";
import type { OnPressMenuItem } from "../../menu/FoodMenuItemWithAdd";
import type { FoodRestaurantMenuHandle } from "../../menu/FoodRestaurantMenu";
import { pressMenuItem } from "../pressMenuItem";
import { RestaurantPage, type RestaurantVisit } from "../RestaurantPage";
import { trackPageOutlet } from "../trackPageOutlet";

interface Targets {
  /** A dish to open. */
  deeplinkItemCode?: string;
  /** A dish to scroll to. */
  scrollToItemCode?: string;
}

/** Prices and times of a restaurant hold for so long. */
const longAbsence = 10 * 60 * 1000;
const untilTheMenuStands = 500;

/** A restaurant's page, kept up to date for as long as it is open. */
export function useRestaurantPage(
  navigator: ScreenNavigator,
  visit: RestaurantVisit,
  { deeplinkItemCode = "", scrollToItemCode = "" }: Targets,
  menu: RefObject<FoodRestaurantMenuHandle | null>,
) {
  // Made once, so a later `visit` has no effect.
  const [page] = useState(() => new RestaurantPage(navigator, visit));
  const state = useSyncExternalStore(page.subscribe, page.getState);

  useEffect(() => {
    // The cleanup closes the page, and strict mode runs the effect again with the same one.
    page.isOpen = true;
    void page.getRestaurant({ onLoaded: () => trackPageOutlet(page) });
    let leftAt: number | undefined;
    const subscriptions = [
      navigator.onAppear(page.onAppear),
      EventEmitter.onRestaurantReload(page.reload),
      EventEmitter.onVipMembershipChanged(page.reload),
      AppState.addEventListener("change", (appState) => {
        if (appState !== "active") {
          leftAt = Date.now();
          return;
        }
        // Nine minutes away change nothing, ten load the page anew.
        if (leftAt !== undefined && Date.now() - leftAt >= longAbsence) page.reloadInSight();
        leftAt = undefined;
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      page.close();
    };
  }, [page, navigator]);

  const isOpened = useRef(false);
  const isScrolled = useRef(false);
  const isSettled = state.screenState === ScreenState.SUCCESS;
  const { menuItemsMap } = state;
  useEffect(() => {
    if (!isSettled) return;
    // Marked before the dish opens, so a refresh meanwhile doesn't open it twice. A dish not in
    // the menu stays unmarked and gets another chance after the next load.
    if (!isOpened.current && menuItemsMap[deeplinkItemCode]) {
      isOpened.current = true;
      void pressMenuItem(page, deeplinkItemCode);
    }
    if (isScrolled.current || !menuItemsMap[scrollToItemCode]) return;
    // Marked only when the timer fires: a refresh within the 500 ms clears it, and the next
    // success starts another.
    const timer = setTimeout(() => {
      isScrolled.current = true;
      menu.current?.scrollToItemCode(scrollToItemCode);
    }, untilTheMenuStands);
    return () => clearTimeout(timer);
  }, [page, menu, isSettled, menuItemsMap, deeplinkItemCode, scrollToItemCode]);

  const onPressItem = useCallback<OnPressMenuItem>(
    (itemCode, onUpdate, onExpire, change) => pressMenuItem(page, itemCode, { onUpdate, onExpire }, change),
    [page],
  );
  return { page, state, onPressItem };
}
