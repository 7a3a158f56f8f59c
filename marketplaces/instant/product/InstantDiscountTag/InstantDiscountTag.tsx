/*
 * Draws the percentage and a word for "off" over an SVG shape that stretches to the tag's box. One
 * flag picks the larger or smaller set of box and text sizes together.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";

interface Props {
  /**
   * Printed as it comes, without rounding.
   */
  discountPercent: number;
  /** On the product's page, where it is larger. */
  isPDP?: boolean;
  /**
   * Applied last, so the caller can place the tag, for example in a picture's corner.
   */
  style?: StyleProp<ViewStyle>;
}

/** How much a product is down by, on a sticker with a torn edge. */
export function InstantDiscountTag({ discountPercent, isPDP = false, style }: Props) {
  // No sticker for a discount of zero.
  if (!amountOf(discountPercent)) return null;
  return (
    <View style={[isPDP ? styles.large : styles.small, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 30 38" style={fill}>
        <Path d="M0 4a4 4 0 0 1 4-4h22a4 4 0 0 1 4 4v34l-5-4-5 4-5-4-5 4-5-4-5 4z" fill="#EFF9EB" />
      </Svg>
      <Text style={[styles.text, isPDP ? styles.largeNumber : styles.number]}>{discountPercent}%</Text>
      <Text style={[styles.text, isPDP ? styles.largeWord : styles.word]}>
        {I18n.t("instant_off_no_value")}
      </Text>
    </View>
  );
}

/**
 * The small box matches the 30 by 38 viewBox, and the large one is 1.5 times that, 45 by 57. Keep
 * this ratio, or the shape won't fill the box.
 */
const styles = StyleSheet.create({
  small: { width: 30, height: 38, paddingTop: 5, paddingStart: 3 },
  large: { width: 45, height: 57, paddingTop: 6, paddingStart: 4 },
  text: { fontWeight: "bold", color: "#38AE04" },
  number: { fontSize: "$increasedMediumFont", lineHeight: 14, letterSpacing: -0.4 },
  word: { fontSize: 11, lineHeight: 12 },
  largeNumber: { fontSize: 18, lineHeight: 21, letterSpacing: -0.5 },
  largeWord: { fontSize: 15, lineHeight: 18 },
});
