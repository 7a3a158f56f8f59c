/*
 * Turns an order's status into a place in the list of stages and draws one bar for each stage,
 * side by side. Its colours replace the bar's own, and a finished stage looks like the one under
 * way except that it doesn't move.
 */
import { View } from "react-native";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTColors } from "../theme/tokens";
import { HTProgressBar } from "./HTProgressBar";

const stages = ["placed", "preparing", "delivering", "delivered"];

const colors = {
  complete: HTColors.statusOpen,
  inProgress: HTColors.statusOpen,
  notStarted: HTColors.statusOpenFaded,
};

function statusOf(stage: number, reached: number): keyof typeof colors {
  // With reached at 1, bar 0 is complete, bar 1 in progress, bars 2 and 3 not started. At 3 the
  // second test makes the last bar complete as well, so nothing moves once the order is delivered.
  if (stage < reached || reached === stages.length - 1) return "complete";
  return stage === reached ? "inProgress" : "notStarted";
}

/** How far an order is on its way. What isn't a stage counts as the first. */
export const HTBannerProgressBar = ({ status = "", width }: { status?: string; width: number }) => {
  const reached = Math.max(0, stages.indexOf(status));
  return (
    <View style={styles.row}>
      {stages.map((stage, index) => (
        <HTProgressBar key={stage} status={statusOf(index, reached)} customColors={colors} width={width} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: "row", justifyContent: "space-between" } });
