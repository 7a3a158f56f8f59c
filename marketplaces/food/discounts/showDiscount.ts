/*
 * Opens the sheet with an offer's details over the current screen, without waiting for the result.
 */
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { FoodDiscountData } from "../FoodDiscountData";

export const showDiscount = (navigator: ScreenNavigator, discount: FoodDiscountData): void =>
  void navigator.showOverlay({ screen: "zarn.FoodDiscountDetailsScreen", passProps: { discount } });
