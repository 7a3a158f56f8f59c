/*
 * Lays out what goes into a product review: stars, title, comment, photos and anonymity. It stores
 * no values itself; the rating and both texts are bound by `id` to the enclosing form. The stars
 * report through `onRate` and the rest through `onEdit`, so the owner can treat a new star apart
 * from other changes and pass its progress back in `star`.
 */
import { View } from "react-native";
import { I18n } from "../i18n/I18n";
import { FormTextInput } from "../kit/FormTextInput";
import { Text } from "../kit/Text";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { StyleSheet } from "../theme/StyleSheet";
import { AnonymityRow } from "./AnonymityRow";
import { FormRatingField } from "./FormRatingField";
import { ReviewImageUploader } from "./ReviewImageUploader";
import type { ReviewPrompts } from "./ReviewRecords";
import { ReviewSubmissionStatus } from "./ReviewSubmissionStatus";

interface Props {
  navigator: ScreenNavigator;
  prompts?: ReviewPrompts;
  displayName: string;
  /**
   * Locks the stars and both text inputs. A star on its way is told by `star` and does not lock
   * them.
   */
  isLoading: boolean;
  /** How the last star fares. */
  star: { isRating: boolean; isDoneRating: boolean; error: boolean };
  /**
   * Handed to `FormRatingField`, which writes the form's `rating` before it calls this.
   */
  onRate: (rating: number) => void;
  /** The customer has changed something that no star saves. */
  onEdit?: () => void;
}

/**
 * The inputs take these as their `maxLength`. Only the comment, at 1000, also shows how many
 * characters remain.
 */
const longestTitle = 100;
const longestComment = 1000;

/** What a customer can say about a product: stars at least, and as much more as they like. */
export function ProductReviewFields(props: Props) {
  const { navigator, prompts = {}, displayName, isLoading, star, onRate, onEdit } = props;
  // An empty prompt falls back just as a missing one does, because of `||`. Without
  // `product_cta_rating` the first heading is the translation of `product_review_rating_title`.
  const text = (key: string, fallback: string) => prompts[key] || I18n.t(fallback);
  // The status stands beside the rating's heading because it tells of the star alone, not of the
  // other fields.
  return (
    <View style={styles.form}>
      <View style={styles.heading}>
        <Text style={styles.title}>{text("product_cta_rating", "product_review_rating_title")}</Text>
        <ReviewSubmissionStatus
          isLoading={star.isRating}
          isDoneReviewing={star.isDoneRating}
          error={star.error}
        />
      </View>
      <FormRatingField id="rating" showRatingText disabled={isLoading} onChange={onRate} />
      <View>
        <Text style={styles.title}>{text("product_cta_comment", "product_review_comment_title")}</Text>
        <FormTextInput
          id="title"
          placeholder={I18n.t("product_review_title_placeholder")}
          maxLength={longestTitle}
          editable={!isLoading}
          onChange={onEdit}
          containerStyle={styles.input}
        />
        <FormTextInput
          id="comment"
          placeholder={text("product_guide_comment", "product_review_comment_placeholder")}
          maxLength={longestComment}
          showRemainingChars
          multiline
          autoCorrect
          autoCapitalize="sentences"
          editable={!isLoading}
          onChange={onEdit}
          style={styles.comment}
        />
      </View>
      <ReviewImageUploader navigator={navigator} onChange={onEdit} />
      <AnonymityRow displayName={displayName} onChange={onEdit} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 18 },
  heading: { flexDirection: "row", alignItems: "center" },
  title: { fontSize: 16, fontWeight: "bold" },
  input: { marginTop: 10 },
  comment: { minHeight: 96, textAlignVertical: "top" },
});
