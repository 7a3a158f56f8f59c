/*
 * Turns a score into a row of ratingMax images, filled below the whole part of the score and empty
 * from there on. A fraction is drawn by laying a clipped filled star over the empty one at that
 * place.
 */
import { StyleSheet as NativeStyleSheet, type StyleProp, View, type ViewStyle } from "react-native";
import { Image } from "../../kit/Image";
import { ThemeManager } from "../../theme/ThemeManager";
import { CustomerReviewsConstants } from "../CustomerReviewsConstants";
import { ReviewUtil } from "../ReviewUtil";

interface Props {
  rating?: number | null;
  ratingMax?: number;
  /** Of each star; its width and height are the star's. */
  ratingStyle?: StyleProp<ViewStyle>;
}

const standardSize = 14;

/** A row of stars, the last of them as full as the score. */
export function StarsRating({ rating, ratingMax = CustomerReviewsConstants.MAX_RATING, ratingStyle }: Props) {
  const { width, height } = NativeStyleSheet.flatten(ratingStyle) ?? {};
  // Sizes have to be numeric: a percentage would become NaN, and the clipped width is calculated
  // from this.
  const size = { width: Number(width ?? standardSize), height: Number(height ?? standardSize) };
  const score = rating ?? 0;
  // With 3.6 at 14 wide, stars 0 to 2 are filled and star 3 gets an overlay of 8, rounded from
  // 8.4. A score of 4 has no overlay.
  const whole = Math.floor(score);
  const filled = () => <Image source={ReviewUtil.reviewStar(score)} style={size} />;
  return (
    <View aria-hidden style={styles.row}>
      {Array.from({ length: ratingMax }, (_, index) => (
        <View key={index} style={[ratingStyle, size]}>
          {index < whole ? filled() : <Image source={ThemeManager.icons.starEmpty()} style={size} />}
          {index === whole && score > whole ? (
            <View
              style={[styles.part, { height: size.height, width: Math.round(size.width * (score - whole)) }]}
            >
              {filled()}
            </View>
          ) : null}
        </View>
      ))}
    </View>
  );
}

const styles = NativeStyleSheet.create({
  row: { flexDirection: "row" },
  part: { position: "absolute", top: 0, start: 0, overflow: "hidden" },
});
