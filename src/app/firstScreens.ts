import { screens as home } from "../home/screens";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { shops } from "../marketplace/shops";
import { TabBarItemIndex } from "../marketplace/TabBarItemIndex";
import { screens as core } from "../navigation/coreScreens";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ScreenName } from "../navigation/ScreenParams";
import type { ScreenEntry, Screens } from "../navigation/screens";
import { screens as own } from "./ownScreens";
import { withModules } from "./withModules";

const { NONE, EMPTY } = HeaderTypes;

/**
 * What runs until the first home shows, and the first screens of all tabs: they hear links from the first render, so
 * they are known before the features that bring them. `loadFeatures` answers with the tables of all screens.
 */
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
  for (const key of Object.keys(shops) as MarketplaceKey[]) {
    const marketplace = key === "zarn" ? undefined : key;
    for (const [tabIndex, { screen, hasOwnBar }] of Marketplace.shopOf(key).tabs.entries()) {
      add(screen, { tabIndex, header: hasOwnBar ? NONE : EMPTY, marketplace });
    }
  }
  // The game's entry may stand in the place of the main shop's third tab.
  add("ZUREmptyScreen", { tabIndex: TabBarItemIndex.DYNAMIC, header: EMPTY });
  const { HomeScreen } = withModules(home);
  return { ...screens, HomeScreen: { ...screens.HomeScreen, ...HomeScreen } } as Screens;
}
