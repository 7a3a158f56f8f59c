/*
 * Opens the rating screen as a modal, passing the order without its navigator and its rating as
 * oldRatingData.
 */
import type { RatedOrder } from "./RatedOrder";

export function showRatingScreen(selectedRating: number, order: RatedOrder): void {
  const { navigator, rating: oldRatingData, ...passProps } = order;
  void navigator.showModal({
    screen: "zarn.FoodRatingScreen",
    passProps: { ...passProps, selectedRating, oldRatingData },
  });
}
