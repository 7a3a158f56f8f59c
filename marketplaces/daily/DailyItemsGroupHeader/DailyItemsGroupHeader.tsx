import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { DailyDeliverySlot, type DailyDeliverySlotProps } from "../DailyDeliverySlot";
import type { DailyItemGroup } from "../DailyUtil";

interface Props {
  group: DailyItemGroup;
  /** When the group comes, by its number. */
  customDeliverySlotGroup?: Readonly<Record<string, DailyDeliverySlotProps["deliverySlot"]>>;
}

/** Stands over the lines that are delivered together. */
export const DailyItemsGroupHeader = ({ group, customDeliverySlotGroup }: Props) => (
  <View style={styles.header}>
    <Text accessibilityRole="header" style={styles.count}>
      {I18n.t("item", { count: group.count })}
    </Text>
    <DailyDeliverySlot deliverySlot={customDeliverySlotGroup?.[group.deliverySlotGroupIx]} />
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    padding: "$edgeSpacing",
  },
  count: { fontSize: 17, fontWeight: "bold" },
});
