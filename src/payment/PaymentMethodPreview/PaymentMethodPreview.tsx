/*
 * Shows how an order is paid: a title, a box with the method and perhaps a second line for
 * credits, then the instalment tag. The card's brand or else the method's code is looked up for
 * its icon and text, and the result is drawn by the one-line component. Everything comes from the
 * props.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { EMIData } from "../EMIData";
import { EMITag } from "../EMITag";
import { getPaymentMethodData } from "../getPaymentMethodData";
import { PaymentMethods } from "../PaymentMethods";
import { PaymentMethodLine } from "./PaymentMethodLine";

export interface PaymentMethodPreviewProps {
  /**
   * Without it nothing is drawn, even if a brand is given.
   */
  paymentMethodCode?: string;
  /** A card's brand, in capitals. */
  cardType?: string | null;
  cardMask?: string | null;
  /** Credits paid a part of the order. */
  isZarnCredit?: boolean;
  /**
   * Without an instalment amount, or with 0, the section gets extra padding at the bottom.
   */
  emi?: EMIData | null;
  style?: StyleProp<ViewStyle>;
}

/** How an order is paid. */
export function PaymentMethodPreview(props: PaymentMethodPreviewProps) {
  // Credits get a second line only beside another method. When the method itself is "nopayment",
  // the first line already says credits, and a second would repeat it.
  const { paymentMethodCode, cardType, cardMask, isZarnCredit = false, emi, style } = props;
  if (!paymentMethodCode) return null;
  // The brand goes before the code: "VISA" with "cc_zarnpay" looks up "VISA". An empty or null
  // brand falls back to "cc_zarnpay", which gives the general card text.
  const method = cardType || paymentMethodCode;
  return (
    <View style={[styles.section, !emi?.installment && styles.spaced, style]}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("payment_method")}
      </Text>
      <View style={[styles.box, Marketplace.isZarn() && styles.raised]}>
        <PaymentMethodLine {...getPaymentMethodData(method, cardMask)} />
        {isZarnCredit && method !== PaymentMethods.NO_PAYMENT ? (
          <PaymentMethodLine {...getPaymentMethodData(PaymentMethods.NO_PAYMENT)} />
        ) : null}
      </View>
      <EMITag emi={emi} showIcon={false} style={styles.tag} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { backgroundColor: "$whiteColor", ...ThemeManager.styles.shadow() },
  spaced: { paddingBottom: 15 },
  title: { margin: "$edgeSpacing", marginBottom: 10, fontSize: 19, fontWeight: "bold" },
  box: {
    gap: 12,
    // On Daily the box adds no side margin of its own and fills the section's width.
    marginHorizontal: () => (Marketplace.isDaily() ? 0 : ThemeManager.metrics.edgeSpacing()),
    padding: 15,
    borderRadius: 8,
    backgroundColor: "$whiteColor",
  },
  raised: ThemeManager.styles.shadow2(),
  tag: { marginTop: 15 },
});
