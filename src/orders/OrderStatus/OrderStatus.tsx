/*
 * Draws four bars with labels and lights those that a status has reached. Progress is a comparison
 * of positions in OrderStatusValues, so statuses that aren't steps themselves still light the
 * right bars. Cancelled is handled apart: four unlit bars without labels, and one line that says
 * so.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { OrderStatusValues } from "../../store/statuses";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

const { ORDERED, PROCESSING, SHIPPED, DELIVERED, CANCELLED } = OrderStatusValues;
const steps = [ORDERED, PROCESSING, SHIPPED, DELIVERED];
/**
 * The order of the values' declaration is the ranking. Moving an entry there changes which steps
 * are lit here.
 */
const order: readonly string[] = Object.values(OrderStatusValues);

interface Props {
  /** One of `OrderStatusValues`. */
  status?: string;
  style?: StyleProp<ViewStyle>;
  /** A line beneath. */
  renderDate?: () => ReactNode;
}

/** How far an order or a parcel is, in four steps. What is cancelled has taken none. */
export function OrderStatus({ status = "", style, renderDate }: Props) {
  const isCancelled = status === CANCELLED;
  // A status that isn't in the list has position -1, below every step, so nothing is lit.
  // Cancelled has a position of its own and would be ranked as progress without the first check.
  const isActive = (step: string) => !isCancelled && order.indexOf(step) <= order.indexOf(status);
  const { checkCircle } = ThemeManager.icons;
  // The step's value doubles as its translation key, so a new step needs a text under the same
  // name.
  const renderStatusItem = (step: string) => {
    const isLit = isActive(step);
    return (
      <View key={step} style={styles.step}>
        <View style={[styles.bar, isLit && styles.activeBar]} />
        {isCancelled ? null : (
          <View style={styles.label}>
            <Image source={checkCircle()} style={[styles.icon, isLit && styles.activeIcon]} />
            <Text style={[styles.text, isLit && styles.active]}>{I18n.t(step)}</Text>
          </View>
        )}
      </View>
    );
  };
  return (
    <View style={style}>
      <View style={styles.steps}>{steps.map(renderStatusItem)}</View>
      {isCancelled ? <Text style={[styles.text, styles.cancelled]}>{I18n.t(CANCELLED)}</Text> : null}
      {renderDate ? <View style={styles.date}>{renderDate()}</View> : null}
    </View>
  );
}

/**
 * The active styles come later in their arrays and override only the colour, so lighting a step
 * doesn't shift the layout.
 */
const styles = StyleSheet.create({
  steps: { flexDirection: "row", gap: 2 },
  step: { flex: 1 },
  bar: { height: 8, backgroundColor: "$borderColor" },
  activeBar: { backgroundColor: "$greenColor" },
  label: { gap: 2, marginTop: 6 },
  icon: { width: 16, height: 16, tintColor: "$grayColor" },
  activeIcon: { tintColor: "$greenColor" },
  text: { fontSize: 14, fontWeight: "bold", color: "$grayColor" },
  active: { color: "$greenColor" },
  cancelled: { marginTop: 6, color: "$fadedRedColor" },
  date: { marginTop: 6 },
});
