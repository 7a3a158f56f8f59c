/*
 * Builds the layouts for the app's root out of the tabs that each marketplace's shell provides.
 * `getFlatRoot` shows the selected marketplace alone, while `getTabSets` lays several sets side by
 * side, to be wrapped by `getNestedRoot`. The selected marketplace is read on each call, so it has
 * to be selected before a layout is built.
 */
import type { Layout, ScreenOptions } from "../../platform";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import type { HomeScreenProps } from "../marketplace/RenderOptions";
import type { WhoamiData } from "../marketplace/WhoamiData";
import { FoodApp } from "../navigation/shells/FoodApp";
import { GroceryApp } from "../navigation/shells/GroceryApp";
import { HTApp } from "../navigation/shells/HTApp";
import { InstantApp } from "../navigation/shells/InstantApp";
import { MoneyApp } from "../navigation/shells/MoneyApp";
import { ZarnApp } from "../navigation/shells/ZarnApp";
import type { AppStore } from "../store/appStore";

export const MARKETPLACE_BOTTOM_TABS_ID = "TOP_LEVEL_BOTTOM_TABS";

/**
 * `waitForRender` keeps the old root on screen until the new one has rendered, which avoids a
 * blank moment in between.
 */
const innerTabs: ScreenOptions = {
  bottomTabs: { titleDisplayMode: "alwaysShow", translucent: false },
  layout: { orientation: ["portrait"] },
  animations: { setRoot: { waitForRender: true } },
};

/**
 * The record covers all keys, so a new marketplace without a shell does not compile.
 */
const shells: Readonly<Record<MarketplaceKey, { getTabs(store: AppStore, home?: object): Layout[] }>> = {
  zarn: ZarnApp,
  daily: GroceryApp,
  food: FoodApp,
  zarninstant: InstantApp,
  money: MoneyApp,
  rerududire: HTApp,
};

export function getTabsForMarketplace(
  store: AppStore,
  key?: string,
  homeScreenProps?: HomeScreenProps,
): Layout[] {
  // Also narrows `key` for the lookup. No key or an unknown one falls through to the logo, so a
  // tab set is not left without children.
  if (Marketplace.isSupported(key)) return shells[key].getTabs(store, homeScreenProps);
  return [{ stack: { children: [{ component: { name: "zarn.Logo", id: "zarn.Logo" } }] } }];
}

/** Whether a marketplace shares its tab set with others, and so is entered through the splash screen. */
export function isInCommonSet(whoami: WhoamiData, key: string): boolean {
  return !Marketplace.getFastSwitchMarketplaces(whoami).some(({ name }) => name === key);
}

/**
 * The tab sets side by side, one of them showing: the common set with the tabs of the selected marketplace,
 * then one for each marketplace that keeps its own.
 */
export function getTabSets(store: AppStore, whoami: WhoamiData, homeScreenProps?: HomeScreenProps): Layout[] {
  const selected = Marketplace.getSelectedMarketplace();
  const tabSet = (id: string, key?: string): Layout => ({
    bottomTabs: { id, children: getTabsForMarketplace(store, key, homeScreenProps), options: innerTabs },
  });
  const ownSets = Marketplace.getFastSwitchMarketplaces(whoami).map(({ name }) =>
    tabSet(`${name}_MP_BOTTOM_TABS`, name),
  );
  // Without a marketplace for the common set there is none, and the first own set moves up to
  // index 0.
  if (Marketplace.getOldSwitchMarketplaces(whoami).length === 0) return ownSets;
  // Say `food` and `money` keep their own sets. With `daily` selected, the common set shows its
  // tabs and is followed by the other two. With `food` selected, the common set gets no key and
  // holds just the logo, but keeps its place at index 0.
  return [tabSet("ALL_MPS_BOTTOM_TABS", isInCommonSet(whoami, selected) ? selected : undefined), ...ownSets];
}

/**
 * Has neither an outer bar nor ids, as there is no other set to switch to.
 */
export const getFlatRoot = (store: AppStore, homeScreenProps?: HomeScreenProps): Layout => ({
  bottomTabs: {
    children: getTabsForMarketplace(store, Marketplace.getSelectedMarketplace(), homeScreenProps),
    options: innerTabs,
  },
});

/**
 * `currentTabIndex` counts the sets in `children`, not the tabs inside them, so it has to fit the
 * order that `getTabSets` gives.
 */
export const getNestedRoot = (children: Layout[], currentTabIndex: number): Layout => ({
  bottomTabs: {
    id: MARKETPLACE_BOTTOM_TABS_ID,
    children,
    options: { bottomTabs: { isCustomHiddenBottomTabs: true, currentTabIndex } },
  },
});
