/*
 * Draws a percentage as a bar with the same number in words beside it. Both come from one value on
 * a scale that ends at 100, so a share of 93 per cent is passed as 93 and not as 0.93.
 */
import { View } from "react-native";
import { I18n } from "../i18n/I18n";
import { ProgressBar } from "../kit/ProgressBar";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";

interface Props {
  value: number;
  /**
   * Given to both the bar and the words, so that the two match.
   */
  color?: string;
  barHeight: number;
}

/** A seller's figure, drawn and in words. */
export const PercentBar = ({ value, color, barHeight }: Props) => (
  <View style={styles.row}>
    <View style={styles.bar}>
      <ProgressBar
        value={value}
        max={100}
        color={color}
        backgroundColor={ThemeManager.colors.lightGrayColor()}
        barHeight={barHeight}
        showText=""
      />
    </View>
    <Text style={[styles.text, { color }]}>{I18n.t("rating_value_percent", { value })}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  bar: { flex: 1 },
  text: { minWidth: 36, fontSize: 12, lineHeight: 16, fontWeight: "bold", textAlign: "right" },
});
