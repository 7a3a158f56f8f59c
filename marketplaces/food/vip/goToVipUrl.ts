/*
 * Reports the tap to analytics first, then passes the link to the app's deep link handling as an
 * in-app link, with the home tab and the cart as source.
 */
import { EventEmitter } from "../../../src/links/EventEmitter";
import { TabBarItemIndex } from "../../../src/marketplace/TabBarItemIndex";
import { FoodAnalytics } from "../FoodAnalytics";

/** Opens what the membership's banners and notes lead to. */
export function goToVipUrl(
  tracked: Parameters<typeof FoodAnalytics.trackVipNavigation>[0],
  link: string,
): void {
  FoodAnalytics.trackVipNavigation(tracked);
  EventEmitter.handleDeepLink({
    payload: "inAppDeepLink",
    link,
    tab: TabBarItemIndex.HOME,
    trackingParams: { source: "/cart" },
  });
}
