/*
 * Draws a checkbox for paying with credits, apart from the radio rows of the other methods. It
 * keeps no state of its own: a press reports the opposite of the current value, and the mark
 * changes only once the caller passes the new value back. While it is on and an invoice is there,
 * one of two notes tells whether the credits are enough.
 */
import { View } from "react-native";
import type { CartInvoiceData } from "../../cart/CartData";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  /** What the customer has. */
  credit?: number;
  enabled?: boolean;
  invoice?: CartInvoiceData;
  onChange: (enabled: boolean) => void;
}

/** Credits pay along with any of the methods. */
export function PaymentMethodCredit({ credit = 0, enabled = false, invoice, onChange }: Props) {
  // A balance that is absent, zero or negative hides the whole box, even when enabled is true.
  if (credit <= 0) return null;
  // With a discountCredit of 30 and a taxableTotal of 100 the note on missing credit appears with
  // the total; with 100 and 100 the other one does. Amounts absent from the invoice count as 0.
  const { discountCredit = 0, taxableTotal = 0, total } = invoice ?? {};
  const { checkboxChecked, checkboxUnchecked } = ThemeManager.icons;
  return (
    <View style={[styles.box, styles.row]}>
      <Touchable
        accessibilityLabel={I18n.t("zarn_credit_header")}
        accessibilityRole="checkbox"
        aria-checked={enabled}
        onPress={() => onChange(!enabled)}
      >
        <Image source={(enabled ? checkboxChecked : checkboxUnchecked)()} style={styles.mark} />
      </Touchable>
      <View style={styles.words}>
        <Text allowFontScaling style={styles.title}>
          {I18n.t("zarn_credit_header")}
        </Text>
        <Price localizationId="zarn_credit_balance" price={credit} style={styles.note} />
        {enabled && invoice && discountCredit < taxableTotal ? (
          <Text allowFontScaling style={styles.missing}>
            {I18n.t("insufficient_zarn_credit")} <Price price={total} style={styles.missing} />
          </Text>
        ) : null}
        {enabled && invoice && discountCredit >= taxableTotal ? (
          <Text allowFontScaling style={styles.good}>
            {I18n.t("sufficient_zarn_credit")}
          </Text>
        ) : null}
      </View>
      <Image source={ThemeManager.icons.zarnCredit()} resizeMode="contain" style={styles.icon} />
    </View>
  );
}
