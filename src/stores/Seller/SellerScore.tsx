/*
 * Shows a seller's rating and share of good ratings on one line that wraps when it is too long.
 * The two are judged apart: without a rating a message takes its place, while a share that is
 * missing or 0 is just left out.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { ReviewUtil } from "../../reviews/ReviewUtil";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import { getScoreRating } from "../../utils/getScoreRating";
import { styles } from "./styles";

interface Props {
  rating?: number;
  /** The share of good ratings, in per cent. */
  positive?: number;
}

export function SellerScore({ rating, positive }: Props) {
  // Paints both the number and the star, so they match. It goes unused when the message is shown
  // instead.
  const color = ReviewUtil.reviewColor(rating, "rating");
  return (
    <View style={styles.score}>
      {amountOf(rating) ? (
        <>
          <Text style={[styles.rating, { color }]}>{getScoreRating(rating)}</Text>
          <Image source={ThemeManager.icons.ratingStarWhite()} style={[styles.star, { tintColor: color }]} />
        </>
      ) : (
        <Text allowFontScaling style={styles.scoreText}>
          {I18n.t("not_enough_ratings")}
        </Text>
      )}
      {positive ? (
        <Text allowFontScaling style={styles.scoreText}>
          {I18n.t("rating_value_percent", { value: positive })} {I18n.t("positive_seller_ratings")}
        </Text>
      ) : null}
    </View>
  );
}
