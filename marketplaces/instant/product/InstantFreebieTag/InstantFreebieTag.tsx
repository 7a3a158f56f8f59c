/*
 * Draws a short text on a green gradient, on one line that shrinks to fit. Styles from the caller
 * come last and win.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Gradient } from "../../../../src/kit/Gradient";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

interface Props {
  text: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Marks what comes for nothing. */
export const InstantFreebieTag = ({ text, style, textStyle }: Props) => (
  <View style={[styles.tag, style]}>
    <Gradient from="#38AE04" to="#64DB2F" />
    <Text adjustsFontSizeToFit numberOfLines={1} style={[styles.text, textStyle]}>
      {text}
    </Text>
  </View>
);

/**
 * flex-start keeps the tag from stretching across a column, and the hidden overflow clips the
 * gradient to the rounded corners.
 */
const styles = StyleSheet.create({
  tag: {
    alignSelf: "flex-start",
    overflow: "hidden",
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
  },
  text: { fontSize: "$increasedMediumFont", fontWeight: "600", color: "$whiteColor" },
});
