/*
 * Names what both rating cards take: the server's record to read, and the choices with the
 * function that changes them.
 */
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { FoodOrderRatingData } from "../../FoodOrderRatingData";
import type { RatingChoices } from "./useRating";

export interface RatingCardProps {
  navigator: ScreenNavigator;
  orderNr: string;
  outletName: string;
  rating: FoodOrderRatingData;
  choices: RatingChoices;
  /**
   * Merges into the choices: fields that are left out keep their value.
   */
  choose: (change: Partial<RatingChoices>) => void;
}
