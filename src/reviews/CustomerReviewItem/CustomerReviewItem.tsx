/*
 * Draws a single review from top to bottom: rating, name and date, the mark of a verified writer,
 * title, comment, photos, and last the row to vote or report. Mark, title, comment and that row
 * are left out where the record has nothing for them. The component is wrapped in memo, so a
 * parent that renders again with the same props doesn't make it draw again. For that to work a
 * changed review has to be a new object, not the old one altered in place.
 */
import { memo } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { formatDate } from "../../i18n/formatDate";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { About } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ReviewsType } from "../CustomerReviewsConstants";
import type { CustomerReviewRecord } from "../CustomerReviewsData";
import { HelpfulReview } from "../HelpfulReview";
import { isName } from "../Poster";
import { ReportReview } from "../ReportReview";
import { ReviewFields } from "../ReviewFields";
import { ReviewPhotos } from "../ReviewPhotos";
import { ReviewUtil } from "../ReviewUtil";

interface Props {
  /**
   * Changes only the words beside the tick: a verified customer for a seller, a verified purchase
   * for everything else.
   */
  reviewType?: ReviewsType;
  review: CustomerReviewRecord;
  /** A review that is still being written has none. */
  navigator?: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
}

/** What one customer thinks. Others say whether it helps, or report it. */
export const CustomerReviewItem = memo(function CustomerReviewItem({
  reviewType = ReviewsType.Product,
  review,
  navigator,
  style,
}: Props) {
  const { rating, comment } = review;
  // Where isName turns the name down, the word for anonymous takes its place. The heading and the
  // About around the actions get the same text, so both speak of the same writer.
  const displayName = isName(review.displayName) ? review.displayName : I18n.t("anonymous");
  // Voting and reporting both go by this id. Without it, or without a navigator, the whole row of
  // actions is left out.
  const id = review[ReviewFields.id];
  const title = review[ReviewFields.title];
  // The conditions below end in null and don't use a bare &&: an empty title would otherwise
  // become a string directly inside a View, and React Native wants text inside Text.
  return (
    <View style={[styles.review, style]}>
      <View style={[styles.line, styles.heading]}>
        <Text style={styles.score}>{rating}</Text>
        <Image source={ReviewUtil.reviewStar(rating)} style={styles.star} />
        <Text allowFontScaling numberOfLines={1} style={styles.name}>
          {displayName}
        </Text>
        <Text allowFontScaling style={styles.small}>
          {formatDate(review[ReviewFields.date])}
        </Text>
      </View>
      {review[ReviewFields.isVerified] ? (
        <View style={styles.line}>
          <Image source={ThemeManager.icons.tick()} style={styles.mark} />
          <Text allowFontScaling style={styles.small}>
            {I18n.t(
              reviewType === ReviewsType.Seller ? "review_verified_customer" : "review_verified_purchase",
            )}
          </Text>
        </View>
      ) : null}
      {title ? (
        <Text allowFontScaling style={styles.title}>
          {title}
        </Text>
      ) : null}
      {comment ? (
        <Text allowFontScaling selectable style={styles.comment}>
          {comment}
        </Text>
      ) : null}
      <ReviewPhotos photos={review[ReviewFields.photos]} size={42} navigator={navigator} />
      {id && navigator ? (
        <About value={displayName}>
          <View style={styles.actions}>
            <HelpfulReview navigator={navigator} uid={id} helpfulCount={review[ReviewFields.helpfulCount]} />
            <ReportReview navigator={navigator} idReview={id} />
          </View>
        </About>
      ) : null}
    </View>
  );
});

/**
 * The name grows into the free space, which pushes the date to the far end, and shrinks when it is
 * long, where it is cut to one line. The heading may wrap if even that doesn't fit. marginStart
 * follows the reading direction, so the gap is right for Arabic too.
 */
const styles = StyleSheet.create({
  review: { gap: 6, paddingVertical: 14, borderTopWidth: 1, borderColor: "$borderColor" },
  line: { flexDirection: "row", alignItems: "center", gap: 4 },
  heading: { flexWrap: "wrap" },
  score: { fontSize: 14, fontWeight: "bold" },
  star: { width: 15, height: 15 },
  name: {
    flexGrow: 1,
    flexShrink: 1,
    marginStart: 4,
    fontSize: 13,
    fontWeight: "600",
    color: "$charcoalGreyColor",
  },
  small: { fontSize: 12, color: "$steelColor" },
  mark: { width: 14, height: 14 },
  title: { fontSize: 14, fontWeight: "bold", color: "$charcoalGreyColor" },
  comment: { fontSize: 14, lineHeight: 20, color: "$charcoalGreyColor" },
  actions: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 10, marginTop: 4 },
});
