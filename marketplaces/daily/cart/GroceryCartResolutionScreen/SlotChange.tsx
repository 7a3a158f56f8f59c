/*
 * Puts the current and the new delivery slot side by side for comparison. Both go through `Slot`,
 * which picks the heading and joins the week day with the slot's name.
 */
import { View } from "react-native";
import { getWeekDay } from "../../../../src/device/getWeekDay";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { leftToRight } from "../../../../src/utils/leftToRight";
import type { GroceryDeliverySlot } from "../../GroceryCartData";

/**
 * `title` is a text key, not finished wording. It is translated here, and gives way to another key
 * when the slot is an automatic one.
 */
function Slot({ slot, title }: { slot?: GroceryDeliverySlot; title: string }) {
  // An undefined slot becomes an empty object, so its tile keeps its place with a heading and no
  // time. A slot with only the name "5 – 7" shows that name without a day.
  const { deliveryDate, name, isAutoCheckout } = slot ?? {};
  return (
    <View style={styles.slot}>
      <Text allowFontScaling style={styles.title}>
        {I18n.t(isAutoCheckout ? "grocery_resolution_gmm_slot_title" : title)}
      </Text>
      <Text allowFontScaling style={styles.time}>
        {deliveryDate ? `${getWeekDay(deliveryDate, true)} ` : ""}
        {name ? <Text style={styles.name}>{leftToRight(name)}</Text> : null}
      </Text>
    </View>
  );
}

/** The time before, and the one after. */
export const SlotChange = ({ from, to }: { from?: GroceryDeliverySlot; to: GroceryDeliverySlot }) => (
  <View style={styles.row}>
    <Slot slot={from} title="grocery_cart_resolution_current_slot" />
    <Slot slot={to} title="grocery_cart_resolution_new_slot" />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 10 },
  slot: {
    flex: 1,
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 8,
  },
  title: { fontSize: 12, color: "$steelColor" },
  time: { fontSize: 14, lineHeight: 20 },
  name: { fontWeight: "bold" },
});
