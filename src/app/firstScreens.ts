import { screens as home } from "../home/screens";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { TabBarItemIndex } from "../marketplace/TabBarItemIndex";
import { screens as core } from "../navigation/coreScreens";
import { type HeaderType, HeaderTypes } from "../navigation/HeaderTypes";
import type { ScreenName } from "../navigation/ScreenParams";
import type { ScreenEntry, Screens } from "../navigation/screens";
import { screens as own } from "./ownScreens";
import { withModules } from "./withModules";

type Head = ScreenName | readonly [ScreenName, HeaderType];
const { NONE, EMPTY } = HeaderTypes;
const { DYNAMIC } = TabBarItemIndex;

/**
 * The first screens of the marketplaces' tabs, in their order. All of them hear links from the first render, so
 * they are known before the features that bring them.
 */
const heads: Readonly<Record<MarketplaceKey, readonly Head[]>> = {
  zarn: [["HomeScreen", NONE], "CategoriesScreen", "DynamicTabScreen", "AccountScreen", ["CartScreen", NONE]],
  daily: [
    ["GroceryHomeScreen", NONE],
    "DailyCategoriesScreen",
    "DynamicTabScreen",
    "GroceryAccountScreen",
    "GroceryCartScreen",
  ],
  food: [
    ["FoodHomeScreen", NONE],
    "FoodDynamicTabScreen",
    ["FoodFavoritesScreen", NONE],
    "FoodAccountScreen",
  ],
  zarninstant: [
    ["InstantHomeScreen", NONE],
    "InstantSecondaryDynamicTabScreen",
    "InstantDynamicTabScreen",
    "InstantAccountScreen",
    "InstantCartScreen",
  ],
  money: [["MoneyHomeScreen", NONE], "MoneyHistoryScreen", "MoneyAccountScreen"],
  rerududire: [["HTLandingScreen", NONE], "HTOrdersScreen", "HTSearchScreen", "HTAccountScreen"],
};

/** `loadFeatures` answers with the tables of all screens. */
export function firstScreens(loadFeatures: () => Promise<Screens>): Screens {
  const screens: Record<string, ScreenEntry> = { ...own, ...core };
  const add = (name: ScreenName, head: Omit<ScreenEntry, "load">) => {
    // One that two marketplaces share is registered as the first one's.
    screens[name] ??= {
      ...head,
      load: async () => {
        const { [name]: screen } = await loadFeatures();
        if (!screen) throw new Error(`No feature brings "${name}"`);
        return screen.load();
      },
    };
  };
  for (const [key, tabs] of Object.entries(heads)) {
    const marketplace = key === "zarn" ? undefined : (key as MarketplaceKey);
    for (const [tabIndex, head] of tabs.entries()) {
      const [name, header] = typeof head === "string" ? [head, EMPTY] : head;
      add(name, { tabIndex, header, marketplace });
    }
  }
  // The game's entry may stand in the place of the main shop's third tab.
  add("ZUREmptyScreen", { tabIndex: DYNAMIC, header: EMPTY });
  const { HomeScreen } = withModules(home);
  return { ...screens, HomeScreen: { ...screens.HomeScreen, ...HomeScreen } } as Screens;
}
