/*
 * Lays out the sums of a basket or a placed order, from the food down to what is left to pay. The
 * amounts are first brought to plain numbers and the discounts to positive ones; minus signs are
 * put back where a line is drawn. `discountOf` reconciles the food discount with the total,
 * `FeeLine` draws the fees that can be explained or reduced, and two small helpers draw the rest.
 * An `orderNr` marks a placed order and changes the order of the closing lines, the membership
 * text and whether an invoice can be offered.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { showDocument } from "../../../../src/orders/showDocument";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../src/utils/amountOf";
import { toAmount } from "../../../../src/utils/toAmount";
import type { FoodCheckoutSessionData } from "../../FoodCheckoutSessionData";
import { FoodOrderService } from "../../FoodServices";
import { FeeLine } from "./FeeLine";
import { styles as shared } from "./styles";
import { VipLine } from "./VipLine";

/** The sums of a basket, or of the order that it became. */
export interface FoodOrderSums
  extends Pick<
    FoodCheckoutSessionData,
    | "orderNr"
    | "deliveryType"
    | "orderSubtotal"
    | "orderDiscountSubtotal"
    | "orderDeliveryFee"
    | "orderDiscountDelivery"
    | "deliveryFeeInfo"
    | "isDeliveryFeeHighlighted"
    | "orderServiceFee"
    | "orderDiscountService"
    | "serviceFeeInfo"
    | "orderLongDistanceFee"
    | "longDistanceKey"
    | "longDistanceRange"
    | "longDistanceFeeInfo"
    | "orderSmallOrderFee"
    | "orderRiderTip"
    | "walletAmount"
    | "orderTotal"
    | "orderPaymentAmount"
    | "generated"
  > {
  /** What an order calls its `walletAmount`; it has a minus. */
  orderWalletAmount?: number;
}

export interface FoodOrderSummaryProps {
  data: FoodOrderSums;
  /** Opens what the membership's line leads to. */
  onVipPress?: ((text: string) => void) | null;
  /** There where the invoice can be opened. */
  navigator?: ScreenNavigator;
  /**
   * Governs more than the bar: the invoice button needs it too, together with a navigator and an
   * `orderNr`.
   */
  showSavingsBar?: boolean;
}

/**
 * The token is fetched inside the function given to `showDocument`, not before it, and is wrapped
 * as `invoice_token` in the form handed back to it.
 */
const showPDF = (navigator: ScreenNavigator, orderNr: string) =>
  showDocument(navigator, async () => {
    const { data } = await FoodOrderService.getInvoiceToken(orderNr);
    return { data: { invoice_token: data } };
  });

/**
 * What the food costs less. A server that counts only coupons in `orderDiscountSubtotal` tells the offers by the total
 * alone: it is less than its parts.
 */
function discountOf(data: FoodOrderSums): number {
  // Fees go into the sum as they are charged, after their own discounts. Otherwise a delivery let
  // off would be counted a second time as a discount on the food.
  const delivery = amountOf(data.orderDeliveryFee) - Math.abs(amountOf(data.orderDiscountDelivery));
  const parts = [
    amountOf(data.orderSubtotal),
    data.deliveryType === "self_pickup" ? 0 : delivery,
    amountOf(data.orderLongDistanceFee),
    amountOf(data.orderServiceFee) - Math.abs(amountOf(data.orderDiscountService)),
    amountOf(data.orderSmallOrderFee),
    amountOf(data.orderRiderTip),
  ].reduce((sum, part) => sum + part, 0);
  // What the parts come to beyond the total. With food for 100, delivery of 10 wholly let off, a
  // service fee of 5 and a total of 85, the parts make 105 and 20 is missing. Rounding to
  // hundredths removes the tiny remainders of floating-point sums, which would otherwise show up
  // as a discount. When the total is unknown, the parts stand in for it and nothing is missing.
  const missing = Math.round((parts - (toAmount(data.orderTotal) ?? parts)) * 100) / 100;
  // The larger of the two wins, not their sum, because the missing amount already contains a
  // discount that the server has stated. If the total is above the parts, `missing` is negative
  // and the stated discount stands.
  return Math.max(Math.abs(amountOf(data.orderDiscountSubtotal)), missing);
}

/** What an order is made up of, down to what there is to pay. */
export function FoodOrderSummary(props: FoodOrderSummaryProps) {
  const { data, onVipPress, navigator, showSavingsBar = false } = props;
  const { orderNr, generated } = data;
  // Kept apart from 0 on purpose: an unknown fee leaves the delivery line out, while a known fee
  // of 0 is drawn as free. The long-distance and service fees below are left out at 0 as well.
  const deliveryFee = toAmount(data.orderDeliveryFee);
  const longDistanceFee = amountOf(data.orderLongDistanceFee);
  const serviceFee = amountOf(data.orderServiceFee);
  const discounts = {
    food: discountOf(data),
    delivery: Math.abs(amountOf(data.orderDiscountDelivery)),
    service: Math.abs(amountOf(data.orderDiscountService)),
  };
  const savings = discounts.food + discounts.delivery + discounts.service;
  // The basket's field comes first and the order's is the fallback. Dropping the sign makes both
  // alike, so a wallet amount of -20 and one of 20 each give credits of 20.
  const credits = Math.abs(toAmount(data.walletAmount) ?? amountOf(data.orderWalletAmount));
  const payment = toAmount(data.orderPaymentAmount);
  // What was paid before credits, used as the total of an order that does not state one: a payment
  // of 30 with credits of 20 gives 50. An unknown payment stays unknown, since the credits alone
  // would pass for the whole sum.
  const paid = payment === undefined ? undefined : payment + credits;
  // What the membership would save is of no use any more once the order is placed.
  const vipText = (!orderNr && generated?.vipNudgeMessage) || generated?.vipInfoMessage;

  // Leaves out amounts of 0. This covers the negated ones too, because `-0 === 0` holds, so a
  // missing discount or no credits draw no line.
  const line = (text: string, amount: number) =>
    amount === 0 ? null : (
      <View style={shared.line}>
        <Text style={shared.label}>{I18n.t(text)}</Text>
        <Price price={amount} style={shared.amount} />
      </View>
    );
  // Unlike `line`, this draws its row at 0 as well, so an order paid wholly with credits still
  // shows what is to pay. An order shows its total first and then the credits taken off it; a
  // basket takes off the credits first and ends with the sum to pay.
  const total = (text: string, amount: number | undefined) => (
    <View style={[shared.line, styles.total]}>
      <Text style={styles.totalText}>{I18n.t(text)}</Text>
      <Price price={amount} style={styles.totalText} />
    </View>
  );
  return (
    <View style={styles.lines}>
      {line("food_subtotal", amountOf(data.orderSubtotal))}
      {line("food_discount", -discounts.food)}
      {data.deliveryType === "self_pickup" || deliveryFee === undefined ? null : (
        <FeeLine
          label={I18n.t("food_delivery_fee")}
          info={data.deliveryFeeInfo}
          fee={deliveryFee}
          discount={discounts.delivery}
          isHighlighted={data.isDeliveryFeeHighlighted}
        />
      )}
      {longDistanceFee > 0 ? (
        <FeeLine
          label={data.longDistanceKey || I18n.t("far-away-fee")}
          range={data.longDistanceRange}
          info={data.longDistanceFeeInfo}
          fee={longDistanceFee}
        />
      ) : null}
      {serviceFee > 0 ? (
        <FeeLine
          label={I18n.t("food_service_fee")}
          info={data.serviceFeeInfo}
          fee={serviceFee}
          discount={discounts.service}
        />
      ) : null}
      {line("food_small_order_fee", amountOf(data.orderSmallOrderFee))}
      {line("food_tip", amountOf(data.orderRiderTip))}
      {orderNr ? (
        <>
          {total("food_total", toAmount(data.orderTotal) ?? paid)}
          {line("zarn_credits", -credits)}
          {credits > 0 ? line("food_after_credits", amountOf(payment)) : null}
        </>
      ) : (
        <>
          {line("zarn_credits", -credits)}
          {total("food_to_pay", payment)}
        </>
      )}
      {vipText ? <VipLine text={vipText} onPress={onVipPress} /> : null}
      {showSavingsBar && savings > 0 ? (
        <View style={styles.savings}>
          <Image source={ThemeManager.icons.coupon()} style={styles.savingsIcon} />
          <Text style={styles.savingsText}>{I18n.t("food_savings")}</Text>
          <Price price={savings} style={styles.saved} />
        </View>
      ) : null}
      {/* Nor is there an invoice for a meal that never came. */}
      {navigator && orderNr && showSavingsBar ? (
        <Button
          title={I18n.t("food_view_invoice")}
          onPress={() => showPDF(navigator, orderNr)}
          style={styles.invoice}
          textStyle={styles.invoiceText}
        />
      ) : null}
    </View>
  );
}

/**
 * Spacing between the lines comes from `gap`, so lines that are left out leave no hole behind.
 */
const styles = StyleSheet.create({
  lines: { gap: 10 },
  total: { marginTop: 4 },
  totalText: { fontSize: "$appFontBody", fontWeight: "bold", color: "$charcoalGreyColor" },
  savings: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 10,
    backgroundColor: "$foodGreen",
  },
  savingsIcon: { width: 18, height: 18, tintColor: "$whiteColor" },
  savingsText: {
    flex: 1,
    fontSize: "$appFontSubhead",
    ...ThemeManager.styles.semiboldTextStyle(),
    color: "$whiteColor",
  },
  saved: { fontSize: "$appFontSubhead", fontWeight: "bold", color: "$whiteColor" },
  invoice: { alignSelf: "flex-end", minHeight: 32, justifyContent: "center" },
  invoiceText: {
    fontSize: "$appFontFootnote",
    ...ThemeManager.styles.semiboldTextStyle(),
    color: "$accentColor",
  },
});
