/*
 * Shows a strip with the number of items in the order that is being processed. It reads the order
 * from the cart's state, so it appears and vanishes as that state changes, without any props or
 * requests of its own.
 */
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { Marketplace } from "../../../../../src/marketplace/Marketplace";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../../src/utils/amountOf";

/** Says that an order is being packed, as long as the cart's answers say so. */
export function DailyProcessingOrder() {
  const order = useAppSelector(({ cart }) => cart.dailyProcessingOrder);
  // An empty object counts as no order, just as null does; without the key count it would pass the
  // check and draw a strip for nothing. In other marketplaces nothing is drawn, whatever the cart
  // holds.
  if (!Marketplace.isDaily() || !order || Object.keys(order).length === 0) return null;
  return (
    <View style={styles.strip}>
      <Image source={ThemeManager.icons.dailyProcessingOrder()} style={styles.icon} />
      <Text allowFontScaling style={styles.text}>
        {`${I18n.t("daily_order_processing")} (${I18n.t("item", { count: amountOf(order.itemCount) })})`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 10,
    backgroundColor: "$lightGreenColor",
  },
  icon: { width: 20, height: 20 },
  text: { flex: 1, fontSize: 13, fontWeight: "600" },
});
