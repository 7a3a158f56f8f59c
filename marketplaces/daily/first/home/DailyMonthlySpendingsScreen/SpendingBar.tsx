/*
 * Draws the reward targets as labels above a progress bar. Both use the scale that
 * getProgressBarLabelsFromTiers derives from the tiers, so a label stands over the point of the
 * bar it names.
 */
import { View } from "react-native";
import { ProgressBar } from "../../../../../src/kit/ProgressBar";
import { Text } from "../../../../../src/kit/Text";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import type { SpendingTier } from "../../DailySpendings";
import { getProgressBarLabelsFromTiers } from "./tiers";

/** How far the month's spending is on its way from reward to reward. */
export function SpendingBar({ spending, tiers }: { spending: number; tiers: readonly SpendingTier[] }) {
  const { maximum, labels } = getProgressBarLabelsFromTiers(tiers);
  // Without a positive maximum there is no scale to draw on, so the bar is left out altogether.
  if (maximum <= 0) return null;
  const { dailyDarkGreen, dailyLightGreen } = ThemeManager.colors;
  return (
    <View>
      <View style={styles.labels}>
        <Text style={styles.label}>0</Text>
        {labels.map(({ label, end }) => (
          <Text key={label} style={[styles.label, styles.target, { end: `${end}%` }]}>
            {label}
          </Text>
        ))}
      </View>
      <ProgressBar
        value={spending}
        max={maximum}
        barHeight={11}
        showText="none"
        color={dailyDarkGreen()}
        backgroundColor={dailyLightGreen()}
      />
    </View>
  );
}

/**
 * Targets are placed by their distance from the end edge in percent: 0 puts a label's end at the
 * bar's end, 50 at its middle. Using end makes them follow the reading direction.
 */
const styles = StyleSheet.create({
  labels: { height: 20 },
  label: { fontSize: 12, lineHeight: 16, color: "$steelColor" },
  target: { position: "absolute" },
});
