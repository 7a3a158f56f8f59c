import dayjs from "dayjs";
import { View } from "react-native";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";

export interface DailyDeliverySlotProps {
  deliverySlot?: {
    /** Such as "10:00 - 12:00". */
    deliveryTimeSlotName?: string;
    deliveryDate?: string;
    /** The day in words. */
    deliveryDateParam?: string;
  };
}

/** When groceries come: the day as on a calendar, and between what hours. */
export function DailyDeliverySlot({ deliverySlot = {} }: DailyDeliverySlotProps) {
  const { deliveryTimeSlotName: hours, deliveryDate, deliveryDateParam: day } = deliverySlot;
  if (!hours && !deliveryDate && !day) return null;
  const date = dayjs(deliveryDate);
  return (
    <View style={styles.slot}>
      <View>
        <Text style={styles.day}>{day}</Text>
        {deliveryDate && date.isValid() ? <Text style={styles.date}>{date.date()}</Text> : null}
      </View>
      <Text style={styles.hours}>{hours}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  slot: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: 6,
    borderRadius: 6,
    backgroundColor: "$lightGreenColor",
  },
  day: { fontSize: 11 },
  date: { fontSize: 13, fontWeight: "bold", textAlign: "center" },
  hours: { fontSize: 12, fontWeight: "bold" },
});
