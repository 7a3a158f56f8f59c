/*
 * Shows the means of payment with its icon and, for an order paid in instalments, a tag with the
 * plan. Picture and wording come from getPaymentMethodData, so this component just chooses what to
 * ask it for.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { EMITag } from "../../payment/EMITag";
import { getPaymentMethodData } from "../../payment/getPaymentMethodData";
import { EMITagTypes } from "../../store/statuses";
import { hasMembers } from "../../utils/hasMembers";
import type { OrderSummaryData } from "../OrderSummaryData";
import { styles } from "./styles";

/** How the order was paid. */
export function PaymentMethod({ payment }: Pick<OrderSummaryData, "payment">) {
  // A missing payment and an empty one both draw nothing, so no heading stands above an empty
  // line.
  if (!hasMembers(payment)) return null;
  const { cardType, paymentMethodCode, cardMask, emi } = payment;
  // The card type wins over the method's code, as it is more precise: MASTERCARD with mask "5555
  // **** 9010" reads "Card ending in 9010", while "cod" alone gives the text for cash.
  const { image, text, number } = getPaymentMethodData(cardType || paymentMethodCode, cardMask);
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t("payment_method")}
      </Text>
      <View style={styles.method}>
        <Image source={image()} style={styles.icon} />
        <Text>
          {text} {number}
        </Text>
      </View>
      {hasMembers(emi) ? <EMITag emi={emi} type={EMITagTypes.ORDER_SUMMARY} /> : null}
    </View>
  );
}
