/*
 * Draws a progress bar as two views side by side whose flex numbers share the width, with an
 * optional bubble between them. The value is turned into a share from 0 to 1 and then rounded to
 * whole parts, so no width has to be measured.
 */
import { View } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Text } from "../Text";

export interface ProgressBarProps {
  value?: number;
  min?: number;
  max?: number;
  /** Into how many equal parts the bar is divided. */
  accuracy?: number;
  color?: string;
  backgroundColor?: string;
  /** "mid" shows the value where the two colours meet; any other text shows none. */
  showText?: string;
  barHeight?: number;
}

export function ProgressBar(props: ProgressBarProps) {
  const { value = 0, min = 0, max = 100, accuracy = 100, showText = "mid", barHeight: height = 5 } = props;
  const { color = ThemeManager.colors.orangeColor(), backgroundColor = ThemeManager.colors.grayColor() } =
    props;
  // A max or accuracy of 0 draws nothing; with no parts at all, both sides would have a flex of 0.
  if (!max || !accuracy) return null;
  // Equal ends count as full, which avoids dividing by zero. Values outside the range are held at
  // its ends: 120 of 100 fills the bar, though the bubble still says 120.
  const share = max === min ? 1 : Math.min(1, Math.max(0, (value - min) / (max - min)));
  // With 3 of 5 and an accuracy of 100 this gives 60, against 40 for the rest. With an accuracy of
  // 4, a value of 42 of 100 gives 1.68, rounded to 2, so half the bar.
  const filled = Math.round(share * accuracy);
  return (
    <View
      style={styles.row}
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={`${value} / ${max}`}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
    >
      <View style={[styles.filled, { flex: filled, height, backgroundColor: color }]} />
      {showText === "mid" && (
        <View style={[styles.bubble, { borderColor: color }]}>
          <Text style={styles.value}>{value}</Text>
        </View>
      )}
      <View style={[styles.empty, { flex: accuracy - filled, height, backgroundColor }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  filled: { borderTopStartRadius: 4, borderBottomStartRadius: 4 },
  empty: { borderTopEndRadius: 4, borderBottomEndRadius: 4 },
  bubble: { paddingHorizontal: 6, borderWidth: 1, borderRadius: 9, backgroundColor: "$whiteColor" },
  value: { fontSize: 11, lineHeight: 16, fontWeight: "bold" },
});
