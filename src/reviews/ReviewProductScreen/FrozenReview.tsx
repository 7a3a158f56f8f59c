/*
 * Draws a saved product review for reading, from its rating down to its photos and the name it was
 * posted under. It keeps no state: a wish to change the review goes to the caller through onEdit.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import { Poster } from "../Poster";
import { ReviewPhotos } from "../ReviewPhotos";
import type { ProductReview } from "../ReviewRecords";
import { SavedRating } from "../SavedRating";

interface Props {
  review: ProductReview;
  /** Of the customer, for a review that names nobody. */
  displayName: string;
  onEdit: () => void;
  navigator: ScreenNavigator;
}

/** Asks phones to show what is typed as a picture in colour. */
const inColour = "\uFE0F";

/** What the customer has said about a product. */
export function FrozenReview({ review, displayName, onEdit, navigator }: Props) {
  const { rating, title, comment, isAnonymous } = review;
  const photos = present(review.imageUrls);
  // The poster's name comes only with words or photos, so a review of four stars alone shows just
  // the rating. An empty name in the review counts as missing, because || passes over it to the
  // customer's own.
  return (
    <View style={styles.review}>
      <SavedRating title={I18n.t("reviews_feedback_product_rating_title")} rating={rating} onEdit={onEdit} />
      {title ? <Text style={styles.title}>{`${title}${inColour}`}</Text> : null}
      {comment ? <Text style={styles.comment}>{`${comment}${inColour}`}</Text> : null}
      <ReviewPhotos photos={photos} size={72} navigator={navigator} />
      {comment || photos.length > 0 ? (
        <Poster label="posted_as" displayName={review.displayName || displayName} isAnonymous={isAnonymous} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  review: { gap: 12 },
  title: { fontSize: 14, fontWeight: "bold" },
  comment: { fontSize: 14, lineHeight: 20 },
});
