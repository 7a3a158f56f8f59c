/*
 * Draws the summary of an order: number, date, price of one card, count, total and means of
 * payment. Rows are left out where their value is missing, apart from the total, which stands
 * below the line in any case.
 */
import { View } from "react-native";
import { formatDate } from "../../i18n/formatDate";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { InfoRow } from "../../kit/InfoRow";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { getPaymentMethodData } from "../../payment/getPaymentMethodData";
import { amountOf } from "../../utils/amountOf";
import { lastDigits } from "../../utils/lastDigits";
import { leftToRight } from "../../utils/leftToRight";
import { countCards } from "../countCards";
import type { GiftCardOrder } from "../GiftCardData";
import { styles } from "./styles";

/** What was ordered, what it cost, and what paid for it. */
export function OrderInfo({ order }: { order: GiftCardOrder }) {
  const { order_nr: number, purchased_on: date, total_amount: total } = order;
  // Made a number once, for the division and the count alike. A total of 150 for 3 cards shows 50
  // as the price of one; a quantity of 0 hides both rows, so nothing is divided by zero.
  const quantity = amountOf(order.quantity);
  // Without payment details the empty object keeps this line from throwing. The mask then falls
  // back to an empty text, while the brand may stay undefined, hence the optional call on it
  // below.
  const { card_type: brand, card_masked: mask = "" } = order.payment_details ?? {};
  // The brackets keep "at" as a word, since its letters would otherwise be read as parts of the
  // date pattern. Right-to-left languages get a comma there instead of the English word.
  const time = I18n.isRTL() ? "MMM D, YYYY, HH:mm" : "MMM D, YYYY [at] HH:mm";
  return (
    <View style={styles.info}>
      {number ? <InfoRow label={I18n.t("gc_order_id")}>{leftToRight(number)}</InfoRow> : null}
      {date ? <InfoRow label={I18n.t("gc_purchased_on")}>{formatDate(date, time)}</InfoRow> : null}
      {amountOf(total) && quantity ? (
        <InfoRow label={I18n.t("gc_amount")}>
          <Price allowFontScaling price={amountOf(total) / quantity} style={styles.value} />
        </InfoRow>
      ) : null}
      {quantity ? <InfoRow label={I18n.t("quantity")}>{countCards(quantity)}</InfoRow> : null}
      <View style={styles.line} />
      <InfoRow isBold label={I18n.t("gc_total_amount")}>
        <Price allowFontScaling price={total} style={styles.total} />
      </InfoRow>
      {order.payment_details ? (
        <InfoRow label={I18n.t("gc_payment_method")}>
          <View style={styles.payment}>
            <Image
              source={getPaymentMethodData(brand?.toUpperCase(), mask).image()}
              resizeMode="contain"
              style={styles.brand}
            />
            <Text allowFontScaling style={styles.value}>
              {I18n.t("card_ending")} <Text style={styles.digits}>{leftToRight(lastDigits(mask))}</Text>
            </Text>
          </View>
        </InfoRow>
      ) : null}
    </View>
  );
}
