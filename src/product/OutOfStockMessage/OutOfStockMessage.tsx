/*
 * Shows a translated line in red saying that the product cannot be had, with an icon before it
 * except in the Zarn marketplace.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/** Nobody offers the product now. */
export function OutOfStockMessage() {
  return (
    <View style={styles.message}>
      {Marketplace.isZarn() ? null : <Image source={ThemeManager.icons.outOfStock()} style={styles.icon} />}
      <Text allowFontScaling style={styles.text}>
        {I18n.t("product_not_available")}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  message: { flexDirection: "row", alignItems: "center", gap: 8 },
  icon: { width: 20, height: 20 },
  text: {
    flex: 1,
    fontSize: 16,
    // Follows the same test as the icon: Zarn gets plain text without a picture, others bold text
    // beside one. As a function it is not fixed at import.
    fontWeight: () => (Marketplace.isZarn() ? "normal" : "bold"),
    color: "$redColor",
  },
});
