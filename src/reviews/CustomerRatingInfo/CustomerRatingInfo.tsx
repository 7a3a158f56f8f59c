/*
 * Draws one row for each entry of values, in the order given: the rating as a figure, a star, a
 * bar and the shortened count in brackets. Nothing is sorted or filled in here, so a rating that
 * is missing from values has no row. Star and bar colour both follow from the rating, and the
 * caller's styles are laid over the built-in ones.
 */
import { type ImageStyle, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Image } from "../../kit/Image";
import { ProgressBar } from "../../kit/ProgressBar";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { abbreviateNumber } from "../../utils/abbreviateNumber";
import { amountOf } from "../../utils/amountOf";
import type { RatingCount } from "../CustomerReviewsData";
import { ReviewUtil } from "../ReviewUtil";

interface Props {
  /**
   * No rating may come twice, as it is the React key of its row. Left out, the list is empty and
   * no row is drawn.
   */
  values?: readonly RatingCount[];
  /** What a full bar stands for. */
  total?: number;
  rowStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
}

/** How many gave each number of stars. */
export function CustomerRatingInfo({ values = [], total = 0, rowStyle, textStyle, iconStyle }: Props) {
  // A count of 103 with a total of 298 reaches the bar as 103 of at most 298, about a third.
  return (
    <View style={styles.rows}>
      {values.map(({ rating, count }) => (
        <View key={rating} style={[styles.row, rowStyle]}>
          <Text style={[styles.rating, textStyle]}>{rating}</Text>
          <Image source={ReviewUtil.reviewStar(rating)} style={[styles.star, iconStyle]} />
          <View style={styles.bar}>
            <ProgressBar
              value={amountOf(count)}
              max={amountOf(total)}
              barHeight={6}
              color={ReviewUtil.reviewColor(rating, "rating")}
              backgroundColor={ThemeManager.colors.lightGrayColor()}
              showText=""
            />
          </View>
          <Text style={[styles.count, textStyle]}>({abbreviateNumber(count)})</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The bar asks for 60% of the row but may shrink, which leaves room for a long count.
 */
const styles = StyleSheet.create({
  rows: { gap: 10 },
  row: { flexDirection: "row", alignItems: "center" },
  rating: { minWidth: 10, fontSize: 14, fontWeight: "bold" },
  star: { width: 15, height: 15, marginHorizontal: 4 },
  bar: {
    width: "60%",
    flexShrink: 1,
    height: 10,
    justifyContent: "center",
    borderRadius: 5,
    overflow: "hidden",
  },
  count: { marginStart: 10, fontSize: 14 },
});
