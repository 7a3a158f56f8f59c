import type { MarketplaceContext } from "../../marketplace/MarketplaceContext";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import { getSearchScreen } from "../../navigation/getSearchScreen";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";

/** Each marketplace searches on a screen of its own; quick commerce on a tab. */
export function goToSearch(navigator: ScreenNavigator, context: MarketplaceContext): void {
  if (context.isHastio()) navigator.switchToTab(TabBarItemIndex.HASTIO_SEARCH);
  else void navigator.push({ screen: getSearchScreen(), animationType: "fade" });
}
