/*
 * Lets the least rating be chosen on a slider that moves in steps of 0.1, with its two ends
 * labelled below. The caller keeps the value: it comes in as `value` and goes out through
 * `onChangeValue`.
 */
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Image } from "../../../kit/Image";
import { RangeSlider } from "../../../kit/RangeSlider";
import { Text } from "../../../kit/Text";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { getScoreRating } from "../../../utils/getScoreRating";

/**
 * Both the slider and the labels under it take their ends from here, so they can't drift apart.
 */
export const ratingBounds = { min: 1, max: 5 };

interface Props {
  /** The least that a product must be rated. */
  value: number | undefined;
  onChangeValue: (value: number) => void;
  /**
   * The touch handlers go straight to the slider; the card in the listing uses them to hold the
   * page still during a drag.
   */
  onTouchStart?: () => void;
  onTouchEnd?: () => void;
}

/**
 * Used light for the label that shows the current rating, and in the normal colours for the two
 * ends.
 */
const Bound = ({ value, isLight }: { value: number; isLight?: boolean }) => (
  <View style={styles.bound}>
    <Text style={[styles.text, isLight && styles.light]}>{getScoreRating(value)}</Text>
    <Image
      source={ThemeManager.icons.ratingStarFilled()}
      style={[styles.star, isLight && styles.lightStar]}
    />
  </View>
);

/** From how many stars on a product is shown. */
export function RatingSlider({ value, ...rest }: Props) {
  // Without a value the slider stands at 1, but nothing is reported until it is moved.
  const { min, max } = ratingBounds;
  return (
    <View>
      <RangeSlider
        {...rest}
        value={value ?? min}
        min={min}
        max={max}
        step={0.1}
        accessibilityLabel={I18n.t("filter_rating_from", { rating: getScoreRating(value ?? min) })}
        customLabel={(rating) => <Bound value={rating} isLight />}
      />
      <View style={styles.ends}>
        <Bound value={min} />
        <Bound value={max} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ends: { flexDirection: "row", justifyContent: "space-between", marginTop: 4 },
  bound: { flexDirection: "row", alignItems: "center" },
  text: { fontSize: 13, fontWeight: "600" },
  light: { color: "$whiteColor" },
  star: { width: 12, height: 12, marginStart: 3 },
  lightStar: { tintColor: "$whiteColor" },
});
