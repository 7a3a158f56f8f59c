import type { OpenRequest, ScreenNavigator } from "../../navigation/ScreenNavigator";

interface Restaurant {
  outletCode?: string;
  /** The dish to open. */
  deeplinkItemCode?: string;
  /** The dish to scroll to. */
  scrollToItemCode?: string;
  /** Where it was opened from, for tracking. */
  context?: object;
  sourceIsHomeScreen?: boolean;
  campaignId?: string;
}

/** A restaurant's page has its own bar at the bottom, in place of the tabs. */
export const restaurantPage = (passProps: Restaurant): OpenRequest => ({
  screen: "zarn.FoodRestaurantDetailsScreen",
  passProps,
  options: { bottomTabs: { visible: false, drawBehind: true } },
});

export const openRestaurant = (navigator: ScreenNavigator, restaurant: Restaurant): void =>
  void navigator.push(restaurantPage(restaurant));
