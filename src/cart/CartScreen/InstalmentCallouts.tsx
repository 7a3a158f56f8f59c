/*
 * Shows the instalment offers that fit the cart, from the payment methods and the invoice total in
 * the store. Two of them share a row and the third stands below it. Nothing is rendered when none
 * applies.
 */
import { View } from "react-native";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { type PaymentMethod, PaymentMethods } from "../../payment/PaymentMethods";
import { TabbyCalloutSnippet } from "../../payment/TabbyCalloutSnippet";
import { TamaraCalloutSnippet } from "../../payment/TamaraCalloutSnippet";
import { ValuCalloutSnippet } from "../../payment/ValuCalloutSnippet";
import { useAppSelector } from "../../store/AppHooks";
import { amountOf } from "../../utils/amountOf";
import { present } from "../../utils/present";
import type { CartItemData } from "../CartData";
import { styles } from "./styles";

const { TABBY, TAMARA, VALU } = PaymentMethods;

interface Props {
  navigator: ScreenNavigator;
  items: readonly CartItemData[];
}

/** Who would divide the amount. */
export function InstalmentCallouts({ navigator, items }: Props) {
  const { payments, invoice, bnplMaxInstallments, count: cartCount } = useAppSelector(({ cart }) => cart);
  const total = amountOf(invoice?.total);
  // Both conditions must hold: with a total of 0 no offer appears, even if the server lists the
  // method.
  const has = (method: PaymentMethod) => total > 0 && present(payments).includes(method);
  const callout = { navigator, cartItems: items, cartCount, style: styles.callout };
  const texts = bnplMaxInstallments ?? {};
  // Without this return a cart with no such method would still render the outer view and its row,
  // with their styles.
  if (![TABBY, TAMARA, VALU].some(has)) return null;
  return (
    <View style={styles.callouts}>
      <View style={styles.calloutRow}>
        {has(TABBY) ? <TabbyCalloutSnippet {...callout} installmentsText={texts.tabby} /> : null}
        {has(TAMARA) ? (
          <TamaraCalloutSnippet {...callout} amount={total} installmentsText={texts.tamara} />
        ) : null}
      </View>
      {has(VALU) ? <ValuCalloutSnippet installmentsText={texts.valu} /> : null}
    </View>
  );
}
