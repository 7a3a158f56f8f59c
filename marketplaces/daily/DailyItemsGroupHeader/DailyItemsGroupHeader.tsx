/*
 * Draws the coloured band above a group of lines, with an icon, an HTML message and the delivery
 * slot. The group's `deliverySlotGroupIx` picks the slot out of the order's own groups when they
 * are handed in, otherwise out of the cart in the store. That one slot feeds both the look of the
 * band and the slot control inside it.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { HtmlView } from "../../../src/kit/HtmlView";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../src/store/AppHooks";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { DailyDeliverySlot } from "../DailyDeliverySlot";
import type { DailyCartItemGroup } from "../DailyUtil";
import type { DailySlotGroups } from "../first/DailyCartData";
import { GroupIcon } from "./GroupIcon";

interface Props {
  group: Pick<DailyCartItemGroup, "deliverySlotGroupIx" | "colorIndex">;
  navigator?: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  /** Those of an order. Its times are no longer the cart's to change. */
  customDeliverySlotGroup?: DailySlotGroups | null;
}

/** Stands over the lines that are delivered together: what the shop says about them, and when they come. */
export function DailyItemsGroupHeader({ group, navigator, style, customDeliverySlotGroup }: Props) {
  const cartSlots = useAppSelector(({ cart }) => cart.dailyDeliverySlotGroup);
  const { deliverySlotGroupIx, colorIndex } = group;
  // The order's groups replace the cart's as a whole: an index missing from them gives no slot,
  // not the cart's one. Without a slot the header still renders, in a fallback colour and not
  // editable.
  const slot = (customDeliverySlotGroup ?? cartSlots)?.[deliverySlotGroupIx];
  const { icon, message, bgColor } = slot?.deliverySlotHeader ?? {};
  const { lightGreenColor, lightOrangeColor } = ThemeManager.colors;
  // `||` lets an empty `bgColor` fall through as well. Then the parity of the group decides:
  // `colorIndex` 0 is green, 1 is orange, 2 is green again.
  const backgroundColor = bgColor || (colorIndex % 2 === 0 ? lightGreenColor() : lightOrangeColor());
  return (
    <View style={[styles.header, { backgroundColor }, style]}>
      <View style={styles.said}>
        <GroupIcon icon={icon} size={22} />
        <HtmlView value={message} style={styles.message} stylesheet={{ p: styles.text }} />
      </View>
      <DailyDeliverySlot
        deliverySlot={slot}
        groupIx={deliverySlotGroupIx}
        navigator={navigator}
        isEditable={!customDeliverySlotGroup && Boolean(slot?.isChangeAllowed)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: 40,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingVertical: 6,
    paddingHorizontal: 10,
  },
  said: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  message: { flex: 1 },
  text: { fontSize: 13, lineHeight: 18 },
});
