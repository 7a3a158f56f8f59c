import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { PrimaryButton } from "../../../src/kit/PrimaryButton";
import { Text } from "../../../src/kit/Text";
import { OrderStatus } from "../../../src/orders/OrderStatus";
import { OrderStatusValues } from "../../../src/store/statuses";
import { StyleSheet } from "../../../src/theme/StyleSheet";

interface Props {
  orderNumber?: string;
  orderStatus?: string;
  /** What the shop says while the order is still at work. */
  processingMessage?: string;
  onContinueShopping: () => void;
}

/** The head of a daily order's confirmation. */
export function DailyOrderStatus(props: Props) {
  const { orderNumber, orderStatus, processingMessage, onContinueShopping } = props;
  const isProcessing = orderStatus !== "confirmed" && processingMessage;
  return (
    <View style={styles.status}>
      <Text accessibilityRole="header" style={styles.title}>
        {isProcessing ? processingMessage : I18n.t("order_confirmation_header")}
      </Text>
      <Text selectable style={styles.number}>
        {I18n.t("order_no")} {orderNumber}
      </Text>
      <OrderStatus status={isProcessing ? OrderStatusValues.PROCESSING : OrderStatusValues.ORDERED} />
      <PrimaryButton title={I18n.t("CONTINUE_SHOPPING")} onPress={onContinueShopping} />
    </View>
  );
}

const styles = StyleSheet.create({
  status: { gap: 14, padding: "$edgeSpacing" },
  title: { fontSize: 24, fontWeight: "bold" },
  number: { fontSize: 15, color: "$steelColor" },
});
