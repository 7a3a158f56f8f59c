/*
 * Shows how an order was paid as one or two pictures, each with a label for screen readers. The
 * order's codes are first mapped to the shop's own, which then give the picture, the text and the
 * card number. A second entry for credits appears only when they paid a part.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { getPaymentMethodData } from "../../../../src/payment/getPaymentMethodData";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";

export interface FoodPaymentMethodPreviewProps {
  /** One of `FoodPaymentMethodType`. */
  paymentMethodCode?: string;
  /**
   * Takes precedence over `paymentMethodCode`, and `creditCardType` over both.
   */
  prepaidPaymentMethodCode?: string;
  creditCardType?: string;
  creditCardMask?: string;
  orderPaymentAmount?: number;
  /** The credits that were used, with a minus. */
  orderWalletAmount?: number;
}

/** What food orders call it, and what the shop does. */
const names: Readonly<Record<string, string>> = {
  Visa: "VISA",
  Mastercard: "MASTERCARD",
  "American Express": "AMEX",
  postpaid: PaymentMethods.COD,
  prepaid: PaymentMethods.CC,
};
/**
 * The check for own keys keeps inherited names such as "toString" from matching. A code without an
 * entry, such as "adcb_touchpoints", is returned unchanged.
 */
export const mapFoodPaymentMethodType = (code: string): string =>
  (Object.hasOwn(names, code) && names[code]) || code;

function Entry({ code, mask }: { code: string; mask?: string }) {
  const method = mapFoodPaymentMethodType(code);
  const { image, number, text } = getPaymentMethodData(method, mask);
  const isByPoints = method === PaymentMethods.ADCB_TOUCHPOINTS;
  // Missing parts are dropped before joining, so a method without a number gets no trailing space.
  const label = isByPoints ? I18n.t("food_adcb_touchpoints") : [text, number].filter(Boolean).join(" ");
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={label} style={styles.entry}>
      {number ? <Text style={styles.number}>{number}</Text> : null}
      <Image source={image()} resizeMode="contain" style={isByPoints ? styles.nameplate : styles.icon} />
    </View>
  );
}

/** How an order was paid, in one line. */
export function FoodPaymentMethodPreview(props: FoodPaymentMethodPreviewProps) {
  const { paymentMethodCode, prepaidPaymentMethodCode, creditCardType, creditCardMask } = props;
  // Amounts of 30 and -20 make a split. With 0 and -20 there is none, as the order's own code
  // already stands for the credits.
  const isSplit = amountOf(props.orderWalletAmount) < 0 && amountOf(props.orderPaymentAmount) > 0;
  // The most specific code wins: a prepaid order with "American Express" shows that card, not a
  // general one. Empty strings fall through to the next code.
  const code = creditCardType || prepaidPaymentMethodCode || paymentMethodCode;
  return (
    <View style={styles.line}>
      {code ? <Entry code={code} mask={creditCardMask} /> : null}
      {isSplit ? <Entry code={PaymentMethods.NO_PAYMENT} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", justifyContent: "flex-end", gap: 20 },
  entry: { flexDirection: "row", alignItems: "center", gap: 5 },
  number: { fontSize: "$appFontSubhead", color: "$foodChineseBlack" },
  icon: { width: 32, height: 20 },
  /** The points' picture is their name. */
  nameplate: { width: 76, height: 20 },
});
