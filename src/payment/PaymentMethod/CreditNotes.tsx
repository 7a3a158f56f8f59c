import type { CartInvoiceData } from "../../cart/CartData";
import { areCreditsEnough } from "../../checkout/areCreditsEnough";
import { I18n } from "../../i18n/I18n";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { styles } from "./styles";

interface Props {
  /** What the customer has. */
  credit: number;
  /** Of the order that credits pay; absent as long as they don't. */
  invoice: CartInvoiceData | undefined;
}

/** How far the customer's credits go. */
export function CreditNotes({ credit, invoice }: Props) {
  const result = areCreditsEnough(invoice) ? (
    <Text allowFontScaling style={styles.good}>
      {I18n.t("sufficient_zarn_credit")}
    </Text>
  ) : (
    <Text allowFontScaling style={styles.missing}>
      {I18n.t("insufficient_zarn_credit")}{" "}
      <Price allowFontScaling price={invoice?.total} style={styles.missing} />
    </Text>
  );
  return (
    <>
      <Price allowFontScaling localizationId="zarn_credit_balance" price={credit} style={styles.note} />
      {invoice ? result : null}
    </>
  );
}
