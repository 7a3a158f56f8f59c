import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { Section } from "./Section";

/** What the order is made up of, down to what is left to pay. */
export function OrderSums({ checkout }: CheckoutPartProps) {
  const { data = {} } = useCheckoutState(checkout);
  const {
    orderSubtotal = 0,
    orderSubtotalDiscounted,
    orderDeliveryFee = 0,
    orderDiscountDelivery = 0,
  } = data;
  const entries: readonly [text: string, amount: number | undefined][] = [
    ["cart_subtotal", orderSubtotalDiscounted || orderSubtotal],
    ["food_delivery_fee", orderDeliveryFee - Math.abs(orderDiscountDelivery)],
    ["food_far_away_fee", data.orderLongDistanceFee],
    ["food_small_order_fee", data.orderSmallOrderFee],
    ["food_service_fee", data.orderServiceFee],
    ["food_rider_tip", data.orderRiderTip],
    ["zarn_credits", -(data.walletAmount ?? 0)],
  ];
  return (
    <Section title={I18n.t("food_summary")}>
      {data.orderSummaryInfo ? <HtmlView value={data.orderSummaryInfo} style={styles.notice} /> : null}
      {entries.map(([text, amount]) =>
        amount ? (
          <View key={text} style={styles.entry}>
            <Text style={styles.label}>{I18n.t(text)}</Text>
            <Price price={amount} style={styles.amount} />
          </View>
        ) : null,
      )}
      <View style={styles.entry}>
        <Text style={styles.total}>{I18n.t("food_to_pay")}</Text>
        <Price price={data.orderPaymentAmount} style={styles.total} />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  notice: { marginHorizontal: "$edgeSpacing", marginBottom: 12 },
  entry: {
    flexDirection: "row",
    justifyContent: "space-between",
    gap: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 5,
  },
  label: { flexShrink: 1, fontSize: 14, color: "$foodSlateGray" },
  amount: { fontSize: 14, color: "$foodChineseBlack" },
  total: { marginTop: 4, fontSize: 16, fontWeight: "bold", color: "$foodChineseBlack" },
});
