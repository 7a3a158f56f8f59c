import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { FoodOrderRatingData } from "../../FoodOrderRatingData";
import type { FoodOrderTrackingData } from "../FoodOrderTrackingData";

export interface FoodOrderTrackingStatusProps {
  data: FoodOrderTrackingData;
  orderNr: string;
  /** What the customer has said of it since the page was opened. */
  rating?: FoodOrderRatingData;
  navigator: ScreenNavigator;
  onSubmitFeedback: (rating: FoodOrderRatingData) => void;
}
