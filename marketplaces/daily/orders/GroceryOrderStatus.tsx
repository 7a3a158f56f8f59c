/*
 * Draws progress as a row of equal segments, the first ones coloured up to the current stage.
 */
import { memo } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { StyleSheet } from "../../../src/theme/StyleSheet";

interface Props {
  /** Counted from 1. */
  currentStatusStage: number;
  /**
   * With 4 in total and a current stage of 2, indexes 0 and 1 are coloured. A total of 0 gives an
   * empty row.
   */
  totalStatusStages: number;
  /**
   * Left out of the memo comparison below, so a change of style alone does not redraw the row.
   */
  style?: StyleProp<ViewStyle>;
}

/** How far an order is on its way. */
export const GroceryOrderStatus = memo(
  ({ currentStatusStage, totalStatusStages, style }: Props) => (
    <View style={[styles.row, style]}>
      {Array.from({ length: totalStatusStages }, (_, index) => (
        <View key={index} style={[styles.stage, index < currentStatusStage && styles.active]} />
      ))}
    </View>
  ),
  (before, now) =>
    before.currentStatusStage === now.currentStatusStage &&
    before.totalStatusStages === now.totalStatusStages,
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 10 },
  stage: { flex: 1, height: 3, borderRadius: 2, backgroundColor: "$groceryWhiteLilacColor" },
  active: { backgroundColor: "$accentColor" },
});
