/*
 * Draws a score as a pill with a star and, unless hidden, the number of ratings behind it. The
 * rating is used in two ways: as a number it decides whether anything is drawn and in which
 * colour, and as given it is the text shown. In a catalog the colour goes to the star and not to
 * the pill's background. A press handler makes the whole touchable.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { abbreviateNumber } from "../../utils/abbreviateNumber";
import { amountOf } from "../../utils/amountOf";
import { ReviewUtil } from "../ReviewUtil";

export interface ProductRatingProps {
  /** Shown as it stands: an average comes written by `getScoreRating`. Without one, or with 0, nothing is drawn. */
  rating?: number | string | null;
  count?: number;
  hideRatingCount?: boolean;
  onPressReviews?: () => void;
  /** As listings show it: the star has the colour, not the box. */
  isCatalog?: boolean;
  /**
   * Used only with `isCatalog`; otherwise the score's colour takes its place.
   */
  scoreStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  ratingStyle?: StyleProp<TextStyle>;
  ratingCountStyle?: StyleProp<TextStyle>;
}

/** A score in the colour that it deserves, and how many gave one. */
export function ProductRating(props: ProductRatingProps) {
  const { rating, count, hideRatingCount, onPressReviews, isCatalog } = props;
  // Only the test and the colour use this number. The text keeps `rating` itself, so a string
  // `4.0` is shown as `4.0` and not as 4.
  const score = amountOf(rating);
  if (!score) return null;
  const color = ReviewUtil.reviewColor(score, "rating");
  // Built once for either wrapper below. The count is compared with 0 so that the condition gives
  // a boolean: a bare 0 before `&&` would itself be rendered, and React Native takes no text
  // outside a text component.
  const pill = (
    <View style={[styles.row, props.style]}>
      <View style={[styles.score, isCatalog ? props.scoreStyle : { backgroundColor: color }]}>
        <Text style={[styles.rating, props.ratingStyle]}>{rating}</Text>
        <Image
          source={ThemeManager.icons.ratingStarWhite()}
          style={isCatalog ? [styles.catalogStar, { tintColor: color }] : styles.star}
        />
      </View>
      {amountOf(count) > 0 && !hideRatingCount && (
        <Text style={[styles.count, props.ratingCountStyle]}>({abbreviateNumber(count)})</Text>
      )}
    </View>
  );
  // Both wrappers take `wrapperStyle`, so a handler does not change the layout.
  if (!onPressReviews) return <View style={props.wrapperStyle}>{pill}</View>;
  return (
    <Touchable
      accessibilityLabel={undefined}
      activeOpacity={0.5}
      onPress={onPressReviews}
      style={props.wrapperStyle}
    >
      {pill}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 4 },
  score: {
    flexDirection: "row",
    alignItems: "center",
    gap: 3,
    paddingHorizontal: 7,
    paddingVertical: 2,
    borderRadius: 20,
  },
  rating: { fontSize: 12, fontWeight: "bold", color: "$whiteColor" },
  star: { width: 9, height: 9 },
  catalogStar: { width: 11, height: 11 },
  count: { fontSize: 12, color: "$steelColor" },
});
