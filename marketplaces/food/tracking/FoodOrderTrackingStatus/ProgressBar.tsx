/*
 * Draws an order's progress as three named segments, with one set of names for delivery and
 * another for pickup. A single number, the rank, drives it all: segments before it are filled, the
 * one at it grows, and later ones stay empty. The same number, held within bounds, is what screen
 * readers are told.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { GrowingFill } from "../../../../src/kit/GrowingFill";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

const steps = ["food_step_preparing", "food_step_delivering", "food_step_delivered"] as const;
const pickupSteps = ["food_step_preparing", "food_step_ready", "food_step_collected"] as const;

interface Props {
  /** How many steps are done; the next one is under way. */
  rank?: number;
  isPickup?: boolean;
}

/**
 * A missing rank becomes -1, which matches no index: nothing is filled, growing or emphasised, and
 * the spoken value is 0 without a step name.
 */
export function ProgressBar({ rank = -1, isPickup }: Props) {
  const names = isPickup ? pickupSteps : steps;
  // Rank 1 fills the first segment, grows the second and emphasises its name. Rank 3 fills all
  // three and has no step left to grow, so the cap at index 2 keeps the last name emphasised.
  const current = Math.min(rank, names.length - 1);
  const name = names[current];
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={I18n.t("food_order_id")}
      aria-valuetext={name && I18n.t(name)}
      aria-valuemin={0}
      aria-valuemax={names.length}
      aria-valuenow={Math.min(Math.max(rank, 0), names.length)}
      style={styles.bar}
    >
      {names.map((step, index) => (
        <View key={step} style={styles.step}>
          <View style={styles.segment}>
            {rank > index ? <View testID="complete" style={styles.fill} /> : null}
            {rank === index ? <GrowingFill style={styles.growing} /> : null}
          </View>
          <Text numberOfLines={1} style={[styles.name, index === current && styles.current]}>
            {I18n.t(step)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", gap: 6 },
  step: { flex: 1, gap: 6 },
  segment: { height: 5, overflow: "hidden", borderRadius: 3, backgroundColor: "$foodGreyProgress" },
  fill: { height: "100%", backgroundColor: "$foodGreen" },
  growing: { borderRadius: 3, backgroundColor: "$foodGreen" },
  name: { fontSize: 12, color: "$foodSlateGray" },
  current: { fontWeight: "600", color: "$foodChineseBlack" },
});
