/*
 * Shows a delivery's review without any way to change it: the saved stars, with pills for the
 * reasons if there are some. A note takes their place when there is no review, and the contact to
 * support is added independently of both.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ReviewContactSupport } from "../ReviewContactSupport";
import { ReviewNote } from "../ReviewNote";
import type { DeliveryReasons, ReviewableDelivery } from "../ReviewRecords";
import { SavedRating } from "../SavedRating";
import { ReasonPills } from "./ReasonPills";
import { styles } from "./styles";

interface Props {
  delivery: ReviewableDelivery;
  reasons: DeliveryReasons;
  navigator: ScreenNavigator;
}

/** A delivery that can't be rated any more. */
export const FrozenReview = ({ delivery, reasons, navigator }: Props) => {
  // A review wins over a note, so a delivery with both shows its stars. With none of the three,
  // nothing is drawn.
  const { review, reviewNote, isContactSupport } = delivery;
  return (
    <>
      {review ? (
        <View style={styles.frozen}>
          <SavedRating title={I18n.t("reviews_feedback_delivery_rating_title")} rating={review.rating} />
          {review.tags?.length ? <ReasonPills review={review} reasons={reasons} /> : null}
        </View>
      ) : null}
      {!review && reviewNote ? <ReviewNote text={reviewNote} /> : null}
      {isContactSupport ? <ReviewContactSupport navigator={navigator} /> : null}
    </>
  );
};
