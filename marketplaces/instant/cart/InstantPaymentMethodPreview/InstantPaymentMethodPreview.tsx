/*
 * Shows the method that paid for an order and, if credits paid a part, a second line for them,
 * joined to the first by a separator. The amounts serve to tell whether the payment was split and
 * aren't printed. Name, number and picture of both lines come from the same lookup, which takes a
 * card's brand as well as a method's code.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { getPaymentMethodData } from "../../../../src/payment/getPaymentMethodData";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../src/utils/amountOf";
import { OrderFact } from "../OrderFact";

interface Props {
  paymentMethodCode?: string;
  /** The brand of the card that paid, in capitals. */
  cardType?: string;
  /**
   * Goes with the first line; the line for credits gets none.
   */
  cardMask?: string;
  /** Credits that were taken, below zero. */
  orderWalletCaptured?: number;
  /** What the method itself has paid. */
  orderPaymentAmount?: number;
}

/** How an order was paid. */
export function InstantPaymentMethodPreview(props: Props) {
  const { paymentMethodCode, cardType, cardMask, orderWalletCaptured, orderPaymentAmount } = props;
  // Both sides must have paid. Credits of -20 with 80 from the method make a split; -100 with 0
  // doesn't, and neither does 0 with 100.
  const isSplit = amountOf(orderWalletCaptured) < 0 && amountOf(orderPaymentAmount) > 0;
  // The brand goes before the code, and an empty brand falls back on the code too. With neither,
  // the first line is left out.
  const method = cardType || paymentMethodCode;
  const { orderDetailPayment, instantPaymentMethodSeparator } = ThemeManager.icons;
  // The column of the separator keeps its width of 25 when it is empty, so the text starts at the
  // same place with one line or two.
  return (
    <OrderFact icon={orderDetailPayment()} title={I18n.t("instant_payment_method")}>
      <View style={styles.columns}>
        <View style={styles.join}>
          {isSplit ? (
            <Image source={instantPaymentMethodSeparator()} resizeMode="contain" style={styles.separator} />
          ) : null}
        </View>
        <View style={styles.lines}>
          {method ? <Line method={method} mask={cardMask} /> : null}
          {isSplit ? <Line method={PaymentMethods.NO_PAYMENT} /> : null}
        </View>
      </View>
    </OrderFact>
  );
}

function Line({ method, mask }: { method: string; mask?: string }) {
  // Name and number are joined after empty parts are dropped, so a method without a number leaves
  // no space at its end. The picture comes as a function and is called on drawing.
  const { image, text, number } = getPaymentMethodData(method, mask);
  return (
    <View style={styles.line}>
      <Text allowFontScaling style={styles.text}>
        {[text, number].filter(Boolean).join(" ")}
      </Text>
      <Image source={image()} resizeMode="contain" style={styles.icon} />
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: "row" },
  join: { width: 25, justifyContent: "center" },
  separator: { width: 17, height: 40 },
  lines: { flex: 1, gap: 8 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  text: { flexShrink: 1, fontSize: 15, fontWeight: "bold", color: "$instantCTAColor" },
  icon: { width: 32, height: 20 },
});
