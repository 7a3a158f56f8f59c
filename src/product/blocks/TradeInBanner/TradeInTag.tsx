/*
 * Draws a small dark pill with the translated trade-in text in white; `alignSelf` keeps it as
 * narrow as its text in a parent that would otherwise stretch it.
 */
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Text } from "../../../kit/Text";
import { StyleSheet } from "../../../theme/StyleSheet";

/** Marks what an old device can be traded in for. */
export const TradeInTag = () => (
  <View style={styles.tag}>
    <Text style={styles.text}>{I18n.t("trade_in_tag")}</Text>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    alignSelf: "flex-start",
    marginBottom: 8,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 25,
    backgroundColor: "$charcoalGreyColor",
  },
  text: { fontSize: 12, color: "$whiteColor" },
});
