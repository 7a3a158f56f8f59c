import { Marketplace } from "../../marketplace/Marketplace";
import type { MarketplaceContext } from "../../marketplace/MarketplaceContext";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";

/** Each marketplace searches on a screen of its own; quick commerce on a tab. */
export function goToSearch(navigator: ScreenNavigator, context: MarketplaceContext): void {
  const open = (screen: string) => void navigator.push({ screen, animationType: "fade" });
  if (Marketplace.isFood()) open("zarn.FoodSearchScreen");
  else if (Marketplace.isInstant()) open("zarn.InstantSearchScreen");
  else if (context.isHastio()) navigator.switchToTab(TabBarItemIndex.HASTIO_SEARCH);
  else open("zarn.SearchScreen");
}
