/*
 * Builds the top of the confirmation page: a status band, a headline, the order number and one or
 * two buttons. Whether the order is still processing is decided once, from the status and the
 * message, and both the band and the headline follow that decision. Going on shopping is left to
 * the owner's callback, while the order's details are pushed from here.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { PrimaryButton } from "../../../src/kit/PrimaryButton";
import { Text } from "../../../src/kit/Text";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { OrderStatus } from "../../../src/orders/OrderStatus";
import { OrderStatusValues } from "../../../src/store/statuses";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { leftToRight } from "../../../src/utils/leftToRight";

interface Props {
  orderNumber?: string;
  orderStatus?: string;
  /** What the shop says while the order is still at work. */
  processingMessage?: string;
  onContinueShopping: () => void;
  navigator: ScreenNavigator;
}

/** The head of a daily order's confirmation. */
export function DailyOrderStatus(props: Props) {
  const { orderNumber, orderStatus, processingMessage, onContinueShopping, navigator } = props;
  // Both must hold: a status other than `confirmed`, which includes a missing one, and a message
  // to show. An unconfirmed order without a message is therefore shown as ordered. The value may
  // be the message itself, so it serves as a condition and not as a strict boolean.
  const isProcessing = orderStatus !== "confirmed" && processingMessage;
  // Takes the number as an argument because the prop is optional: the button that calls this is
  // rendered only when there is a number.
  const showOrder = (number: string) =>
    void oneAtATime(navigator).push({
      screen: "zarn.DailyOrderDetailsScreen",
      passProps: { orderNumber: number },
    });
  return (
    <View style={styles.card}>
      <View style={styles.band}>
        <OrderStatus status={isProcessing ? OrderStatusValues.PROCESSING : OrderStatusValues.ORDERED} />
      </View>
      <Text accessibilityRole="header" style={styles.title}>
        {isProcessing ? processingMessage : I18n.t("order_confirmation_header")}
      </Text>
      <Text selectable style={styles.number}>
        {I18n.t("order_no")} {leftToRight(orderNumber)}
      </Text>
      <View style={styles.buttons}>
        <PrimaryButton
          isOutlined
          title={I18n.t("CONTINUE_SHOPPING")}
          onPress={onContinueShopping}
          style={styles.button}
        />
        {orderNumber ? (
          <PrimaryButton
            title={I18n.t("daily_see_order")}
            onPress={() => showOrder(orderNumber)}
            style={styles.button}
          />
        ) : null}
      </View>
    </View>
  );
}

/**
 * The negative margin of the band cancels the card's horizontal padding, so its colour reaches
 * both edges while its content keeps the same inset.
 */
const styles = StyleSheet.create({
  card: { gap: 14, paddingHorizontal: "$edgeSpacing", paddingBottom: "$edgeSpacing" },
  band: {
    marginHorizontal: "-1 * $edgeSpacing",
    padding: "$edgeSpacing",
    backgroundColor: "$lightOrangeColor",
  },
  title: { fontSize: 24, fontWeight: "bold" },
  number: { fontSize: 15, color: "$steelColor" },
  buttons: { flexDirection: "row", gap: 10 },
  button: { flex: 1 },
});
