import type { MarketplaceContext } from "../../marketplace/MarketplaceContext";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import { getSearchScreen } from "../../navigation/getSearchScreen";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";

/**
 * Each marketplace searches on a screen of its own; quick commerce on a tab. Results stand on the search screen
 * that they came from, where the customer goes on with the same text.
 */
export function goToSearch(
  navigator: ScreenNavigator,
  searchQuery: string | undefined,
  context: MarketplaceContext,
): void {
  if (searchQuery) void navigator.pop();
  else if (context.isHastio()) navigator.switchToTab(TabBarItemIndex.HASTIO_SEARCH);
  else void navigator.push({ screen: getSearchScreen(), animationType: "fade" });
}
