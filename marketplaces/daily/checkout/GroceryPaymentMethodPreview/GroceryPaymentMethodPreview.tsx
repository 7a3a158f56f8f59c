/*
 * Shows the payment method of an order under a heading, with a second entry when credits paid a
 * part. The props are narrowed down to one method name, which getPaymentMethodData turns into what
 * PaymentMethodLine draws.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { getPaymentMethodData } from "../../../../src/payment/getPaymentMethodData";
import { PaymentMethodLine } from "../../../../src/payment/PaymentMethodPreview";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

interface Props {
  paymentMethodCode?: string | null;
  /** A card's brand, in capitals. */
  cardType?: string;
  /**
   * Handed on with the method, so that the card's line can tell it from others of its brand.
   */
  cardMask?: string;
  /** Credits paid a part of the order. */
  isZarnCredit?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** How an order of groceries was paid. */
export function GroceryPaymentMethodPreview(props: Props) {
  const { paymentMethodCode, cardType, cardMask, isZarnCredit, style } = props;
  // An order without a method gets no heading either, even if a card type or credits are given.
  if (!paymentMethodCode) return null;
  // The brand says more than the code: "cc_zarnpay" with the type "VISA" is looked up as "VISA".
  // An empty type falls back to the code.
  const method = cardType || paymentMethodCode;
  // The credits are drawn as NO_PAYMENT. When that is already the main method, the second entry is
  // left out, as it would repeat the first.
  return (
    <View style={[styles.block, style]}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("payment")}
      </Text>
      <View style={styles.row}>
        <PaymentMethodLine {...getPaymentMethodData(method, cardMask)} />
        {isZarnCredit && method !== PaymentMethods.NO_PAYMENT ? (
          <>
            <View style={styles.line} />
            <PaymentMethodLine {...getPaymentMethodData(PaymentMethods.NO_PAYMENT)} />
          </>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, backgroundColor: "$whiteColor" },
  title: { fontSize: 16, fontWeight: "bold" },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 12 },
  line: { width: 1, height: 16, backgroundColor: "$borderColor" },
});
