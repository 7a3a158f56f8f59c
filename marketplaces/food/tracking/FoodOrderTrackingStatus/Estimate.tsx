/*
 * Shows the estimate's title above its time, both as the server words them. Only for the delivery
 * type self_pickup is the title replaced by the app's own text, while the time stays the server's.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { FoodEstimateData } from "../FoodOrderTrackingData";

interface Props {
  estimate: FoodEstimateData;
  deliveryType?: string;
}

export const Estimate = ({ estimate, deliveryType }: Props) => (
  <View style={styles.estimate}>
    <Text style={styles.title}>
      {deliveryType === "self_pickup" ? I18n.t("food_pick_up_in") : estimate.title}
    </Text>
    <Text style={styles.time}>{estimate.time}</Text>
  </View>
);

const styles = StyleSheet.create({
  estimate: { flexShrink: 1, gap: 2 },
  title: { fontSize: 13, color: "$foodSlateGray" },
  time: { fontSize: 22, lineHeight: 28, fontWeight: "bold", color: "$foodChineseBlack" },
});
