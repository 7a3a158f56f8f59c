/*
 * Shows a snippet for each of three pay-later methods that the terms list among the payments.
 * Whether a snippet appears depends on the terms, while the instalment texts come from the offer,
 * so a snippet can be rendered without its text.
 */
import { memo } from "react";
import { View } from "react-native";
import { PaymentMethods } from "../../../payment/PaymentMethods";
import { TabbyCalloutSnippet } from "../../../payment/TabbyCalloutSnippet";
import { TamaraCalloutSnippet } from "../../../payment/TamaraCalloutSnippet";
import { ValuCalloutSnippet } from "../../../payment/ValuCalloutSnippet";
import { StyleSheet } from "../../../theme/StyleSheet";
import { currentPrice } from "../../../utils/currentPrice";
import type { ProductPage } from "../page";

/** Who lets the customer pay later. */
export const ProvidersRow = memo(function ProvidersRow({ page }: { page: ProductPage }) {
  const { product, offer, terms, navigator } = page;
  // Without an offer, or without instalments on it, all three are undefined.
  const { tabby, tamara, valu } = offer?.bnplMaxInstallments ?? {};
  // Gives undefined where the terms name no payments, which hides the snippet just as false does.
  const has = (method: string) => terms.payments?.includes(method);
  // Used twice: for the snippet itself, and for the gap of 12 that Tabby's snippet leaves above
  // it.
  const hasTamara = has(PaymentMethods.TAMARA);
  return (
    <View style={styles.providers}>
      {has(PaymentMethods.TABBY) ? (
        <TabbyCalloutSnippet
          navigator={navigator}
          pdpSku={product.sku}
          installmentsText={tabby}
          style={hasTamara && styles.first}
        />
      ) : null}
      {hasTamara ? (
        <TamaraCalloutSnippet
          navigator={navigator}
          amount={currentPrice(offer?.price, offer?.sale_price)}
          pdpSku={product.sku}
          installmentsText={tamara}
        />
      ) : null}
      {has(PaymentMethods.VALU) ? <ValuCalloutSnippet installmentsText={valu} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  providers: { paddingTop: 12, paddingHorizontal: "$edgeSpacing" },
  first: { marginBottom: 12 },
});
