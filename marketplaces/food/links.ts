import { IN_APP_URL } from "../../src/cms/ModuleHelper";
import { restaurantPage } from "../../src/kit/FoodRestaurantBox";
import type { LinkRouter } from "../../src/links/linkConnections";
import { normalizePath } from "../../src/links/normalizePath";
import { parseLink } from "../../src/links/parseLink";
import { TabBarItemIndex } from "../../src/marketplace/TabBarItemIndex";
import { FoodTrackingSources } from "./FoodConstants";

/** Links of restaurants and their dishes: "/outlet/CODE/menu-item/CODE". */
export const foodDeepLinkHandler: LinkRouter = ({ link }, navigator, tabIndex) => {
  const [, folder, outletCode, , deeplinkItemCode] = normalizePath(parseLink(link).path).split("/");
  if (folder !== "outlet" || !outletCode) return false;
  if (tabIndex !== TabBarItemIndex.HOME) return true;
  const isOwn = link.startsWith(IN_APP_URL);
  const sourceType = isOwn ? FoodTrackingSources.FOOD_IN_ZARN : FoodTrackingSources.DEEPLINK;
  void navigator.popToRoot();
  navigator.switchToTab(tabIndex);
  void navigator.push({
    ...restaurantPage({ outletCode, deeplinkItemCode, context: { link, sourceType } }),
    animationType: "fade",
  });
  return true;
};
