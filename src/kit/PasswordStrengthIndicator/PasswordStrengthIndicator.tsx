/*
 * Draws a score from 0 to 3 as four bars with a label under them. The score is an index into
 * `grades`, which gives the label and the colour, and it also tells how many bars are lit. The
 * view is a polite live region, so Android reads a changed label out without breaking in on other
 * speech.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Text } from "../Text";
import type { PasswordScore } from "./getPasswordScore";

const { redColor, orangeColor, fadedGreenColor, greenColor } = ThemeManager.colors;

/**
 * The order carries the meaning: position 0 is the lowest score, and the bars are drawn from the
 * same list.
 */
const grades = [
  { label: "password_strength_weak", color: redColor },
  { label: "password_strength_average", color: orangeColor },
  { label: "password_strength_good", color: fadedGreenColor },
  { label: "password_strength_strong", color: greenColor },
] as const;

export function PasswordStrengthIndicator(props: {
  score: PasswordScore;
  containerStyle?: StyleProp<ViewStyle>;
}) {
  const { score, containerStyle } = props;
  // Lit bars share the colour of the grade reached: score 2 paints the first three faded green and
  // leaves the fourth in the border colour.
  const { label, color } = grades[score];
  return (
    <View style={containerStyle} accessibilityLiveRegion="polite">
      <View style={styles.bars}>
        {grades.map((grade, index) => (
          <View key={grade.label} style={[styles.bar, index <= score && { backgroundColor: color() }]} />
        ))}
      </View>
      <Text allowFontScaling style={[styles.label, { color: color() }]}>
        {I18n.t(label)}
      </Text>
    </View>
  );
}

/**
 * Four bars of 24% leave 4% of the row, which `space-between` splits into three gaps.
 */
const styles = StyleSheet.create({
  bars: { flexDirection: "row", justifyContent: "space-between" },
  bar: { width: "24%", height: 3, backgroundColor: "$borderColor" },
  label: { fontSize: 12, lineHeight: 14, marginTop: 5 },
});
