/*
 * Draws a single mark for a restaurant's delivery: a picture, a time in a pill, or nothing. The
 * checks run in order of rank, so the time is looked at only when there is no picture.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { Image } from "../Image";
import { Text } from "../Text";

export interface DeliveryBadgeProps {
  isOperating: boolean;
  /** The mark of restaurants that guarantee their service. */
  iconUrl?: string;
  /**
   * Given without a unit, which is added here: "20-30" reads "20-30 mins" in English.
   */
  time?: string | number;
  /**
   * Affects the picture alone; the pill has one size.
   */
  isSmall?: boolean;
}

/** How fast a restaurant delivers; nothing while it is closed. */
export function DeliveryBadge({ isOperating, iconUrl, time, isSmall }: DeliveryBadgeProps) {
  if (!isOperating) return null;
  if (iconUrl) {
    return (
      <Image
        source={{ uri: iconUrl }}
        style={isSmall ? styles.smallIcon : styles.icon}
        resizeMode="contain"
      />
    );
  }
  // A time of 0 counts as missing too, so the unit does not stand alone.
  if (!time) return null;
  return (
    <View style={styles.pill}>
      <Text style={styles.time}>
        {time} {I18n.t("food_delivery_range_mins")}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: 88, height: 28 },
  smallIcon: { width: 64, height: 20 },
  pill: {
    alignSelf: "flex-start",
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  time: { fontSize: 12, fontWeight: "600", color: "$foodChineseBlack" },
});
