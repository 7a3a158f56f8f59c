import { memo } from "react";
import { View } from "react-native";
import { PaymentMethods } from "../../../payment/PaymentMethods";
import { TabbyCalloutSnippet } from "../../../payment/TabbyCalloutSnippet";
import { TamaraCalloutSnippet } from "../../../payment/TamaraCalloutSnippet";
import { ValuCalloutSnippet } from "../../../payment/ValuCalloutSnippet";
import type { ProductPage } from "../page";

/** Who lets the customer pay later. */
export const ProvidersRow = memo(function ProvidersRow({ page }: { page: ProductPage }) {
  const { product, offer, terms, navigator } = page;
  const { tabby, tamara, valu } = offer?.bnplMaxInstallments ?? {};
  const has = (method: string) => terms.payments?.includes(method);
  const hasTamara = has(PaymentMethods.TAMARA);
  return (
    <View>
      {has(PaymentMethods.TABBY) ? (
        <TabbyCalloutSnippet
          navigator={navigator}
          pdpSku={product.sku}
          installmentsText={tabby}
          style={hasTamara && { marginBottom: 8 }}
        />
      ) : null}
      {hasTamara ? (
        <TamaraCalloutSnippet
          navigator={navigator}
          amount={offer?.sale_price ?? offer?.price}
          pdpSku={product.sku}
          installmentsText={tamara}
        />
      ) : null}
      {has(PaymentMethods.VALU) ? <ValuCalloutSnippet installmentsText={valu} /> : null}
    </View>
  );
});
