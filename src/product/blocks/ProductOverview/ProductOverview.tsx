/*
 * Draws a product as one row, with its picture on the left or, in right-to-left layouts, on the
 * right, and beside it the brand, the title and, if there is a score, the rating. It keeps no
 * state and shows just what it is given.
 */
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Image } from "../../../kit/Image";
import { ImageCDN } from "../../../kit/ImageCDN";
import { Text } from "../../../kit/Text";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { abbreviateNumber } from "../../../utils/abbreviateNumber";
import { getScoreRating } from "../../../utils/getScoreRating";

export interface ProductOverviewProps {
  /**
   * Handed to ImageCDN as it is, even when missing.
   */
  imageKey?: string;
  brand?: string;
  title?: string;
  /**
   * The score decides whether the rating shows at all; a count without a score stays hidden.
   */
  reviewsOverview?: { count?: number; score?: number };
}

/** What a screen is about: one product in short. */
export function ProductOverview({ imageKey, brand, title, reviewsOverview }: ProductOverviewProps) {
  // The empty object stands in for missing reviews, so that both fields come out undefined instead
  // of the line throwing.
  const { score, count } = reviewsOverview ?? {};
  // A score of 0 hides the rating just as a missing one does. The brand and the title have no such
  // condition: their text elements are drawn even when empty.
  return (
    <View style={styles.row}>
      <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Text allowFontScaling style={styles.brand}>
          {brand}
        </Text>
        <Text allowFontScaling numberOfLines={3} style={styles.title}>
          {title}
        </Text>
        {score ? (
          <View style={styles.rating}>
            <Image source={ThemeManager.icons.star()} style={styles.star} />
            <Text allowFontScaling style={styles.score}>
              {getScoreRating(score)}
            </Text>
            <Text allowFontScaling style={styles.count}>
              ({I18n.t("ratings", { count: abbreviateNumber(count) })})
            </Text>
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The texts take the width left beside the picture, 70 wide, and the gap of 12. This makes a long
 * title wrap there, and it is cut after its third line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  picture: { width: 70, height: 80 },
  texts: { flex: 1, gap: 4 },
  brand: { color: "$grayColor" },
  title: { fontWeight: "bold" },
  rating: { flexDirection: "row", alignItems: "center", gap: 4 },
  star: { width: 10, height: 10 },
  score: { fontWeight: "bold", color: "$orangeColor" },
  count: { color: "$grayColor" },
});
