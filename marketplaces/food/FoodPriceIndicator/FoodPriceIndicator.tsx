import type { StyleProp, TextStyle } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";

export interface FoodPriceIndicatorProps {
  /** As long as the level is high. */
  price?: string;
  fontSize?: number;
  wrapperStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  fadedTextStyle?: StyleProp<TextStyle>;
}

const highest = "$$$$";

/** How expensive a restaurant is, out of four signs. */
export function FoodPriceIndicator(props: FoodPriceIndicatorProps) {
  const { price, wrapperStyle, textStyle, fadedTextStyle } = props;
  if (!price) return null;
  // Some servers send the level itself.
  const level = Number(price) || price.length;
  const size = props.fontSize === undefined ? undefined : { fontSize: props.fontSize };
  return (
    <Text style={wrapperStyle} numberOfLines={1}>
      {/* Signs alone would run from left to right. */}
      {I18n.isRTL() ? "\u200F" : ""}
      <Text style={[styles.text, size, textStyle]}>{highest.slice(0, level)}</Text>
      <Text style={[styles.faded, size, fadedTextStyle]}>{highest.slice(level)}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 13, fontWeight: "bold", color: "$foodChineseBlack" },
  faded: { fontSize: 13, color: "$foodGullGray" },
});
