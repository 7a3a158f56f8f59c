/*
 * Opens a text sheet for a review of the food or the delivery, starting from the text already
 * written. Nothing is stored or sent here: the text goes back to the opener through onDismiss when
 * the sheet closes.
 */
import { I18n } from "../../../../src/i18n/I18n";
import { TextSheet } from "../../../../src/kit/TextSheet";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { LONGEST_REVIEW } from "../LONGEST_REVIEW";

export interface FoodRatingFeedbackScreenProps extends ScreenProps {
  review?: string;
  outletName: string;
  mode: "food" | "delivery";
  /** However the sheet closes. */
  onDismiss: (review: string) => void;
}

/** Writes a review. */
export const FoodRatingFeedbackScreen = (props: FoodRatingFeedbackScreenProps) => {
  const { navigator, review, outletName, mode, onDismiss } = props;
  // Picks the title and the placeholder. The outlet's name appears only in the placeholder for
  // food.
  const isFood = mode === "food";
  return (
    <TextSheet
      navigator={navigator}
      hideCloseButton
      title={I18n.t(isFood ? "food_feedback_food" : "food_feedback_delivery")}
      placeholder={
        isFood
          ? `${I18n.t("food_feedback_food_placeholder")} ${outletName}`
          : I18n.t("food_feedback_delivery_placeholder")
      }
      text={review}
      maxLength={LONGEST_REVIEW}
      onClose={onDismiss}
    />
  );
};
