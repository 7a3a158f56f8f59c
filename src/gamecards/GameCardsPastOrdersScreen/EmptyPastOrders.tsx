/*
 * Shown in place of the list when a customer has no past orders. It keeps no state: a press on the
 * button goes straight to onBuy, so the parent decides where buying starts.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export const EmptyPastOrders = ({ onBuy }: { onBuy: () => void }) => (
  <View style={styles.box}>
    <Image source={ThemeManager.images.gameCardsEmptyOrders()} resizeMode="contain" style={styles.picture} />
    <Text allowFontScaling accessibilityRole="header" style={styles.title}>
      {I18n.t("gm_c_no_past_orders_title")}
    </Text>
    <Text allowFontScaling style={styles.text}>
      {I18n.t("gm_c_no_past_orders_sub_title")}
    </Text>
    <PrimaryButton title={I18n.t("gm_c_buy_digital_cards_btn")} onPress={onBuy} style={styles.button} />
  </View>
);

/**
 * The box centres its children at their own width, so the button needs alignSelf "stretch" to span
 * the row.
 */
const styles = StyleSheet.create({
  box: { alignItems: "center", gap: 10, paddingVertical: 80 },
  picture: { width: 127, height: 115 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: "bold" },
  text: { textAlign: "center", fontSize: 14, lineHeight: 20, color: "$steelColor" },
  button: { alignSelf: "stretch", marginTop: 12 },
});
