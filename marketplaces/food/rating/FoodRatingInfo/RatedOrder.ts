import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { FoodOrderRatingData } from "../../FoodOrderRatingData";

/** What is rated, and who hears of it. */
export interface RatedOrder {
  mode: "food" | "delivery";
  orderNr: string;
  outletName?: string;
  /** A key of the picture service. */
  outletImage?: string;
  navigator: ScreenNavigator;
  rating?: FoodOrderRatingData;
  onSubmitFeedback?: (rating: FoodOrderRatingData) => void;
}
