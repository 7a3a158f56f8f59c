/*
 * Draws the wallet's balance and the amount it leaves open, as plain notes without a row to
 * choose. The wallet is requested once when the notes are mounted, and the result arrives through
 * the props, while the failure flag is read from the store.
 */
import { useEffect } from "react";
import type { CartInvoiceData } from "../../cart/CartData";
import { CheckoutActions } from "../../checkout/CheckoutActions";
import type { ZarnPayWallet } from "../../checkout/CheckoutData";
import { getZarnPayRemainingAmount } from "../../checkout/getZarnPayRemainingAmount";
import { I18n } from "../../i18n/I18n";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { styles } from "./styles";

interface Props {
  invoice?: CartInvoiceData;
  zarnPayWallet?: ZarnPayWallet;
}

/** What is in the shop's own wallet, and what a card pays beside it. */
export function ZarnPayNotes({ invoice, zarnPayWallet }: Props) {
  const dispatch = useAppDispatch();
  // Tells a failed request from one that is still under way; it matters only as long as there is
  // no wallet to show.
  const isMissing = useAppSelector(({ checkout }) => checkout.isZarnPayWalletMissing);
  // Nothing here checks whether the wallet is offered, so mounting the notes is enough to send the
  // request.
  useEffect(() => {
    dispatch(CheckoutActions.getZarnPayWallet());
  }, [dispatch]);
  const remaining = getZarnPayRemainingAmount(invoice, zarnPayWallet);
  return (
    <>
      {zarnPayWallet ? (
        <Price
          allowFontScaling
          localizationId="zarn_pay_available"
          price={zarnPayWallet.balance}
          style={styles.good}
        />
      ) : (
        <Text allowFontScaling style={styles.note}>
          {I18n.t(isMissing ? "zarn_pay_failed" : "loading")}
        </Text>
      )}
      {remaining > 0 ? (
        <Price
          allowFontScaling
          localizationId="zarn_pay_insufficient"
          price={remaining}
          style={styles.missing}
        />
      ) : null}
    </>
  );
}
