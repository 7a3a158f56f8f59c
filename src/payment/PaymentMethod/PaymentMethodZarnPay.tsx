/*
 * Draws the choice of paying with the wallet and asks for the wallet's data as soon as the method
 * is offered. The amount that the wallet leaves open steers the rest: while it is above zero, the
 * row names it and the details let the customer pick a card, which is reported along with the
 * method. Once nothing is left open, the method is reported without a card. Until the wallet is
 * there, a text says that it is loading or has failed.
 */
import { useEffect } from "react";
import type { CartInvoiceData } from "../../cart/CartData";
import { CheckoutActions } from "../../checkout/CheckoutActions";
import type { ZarnPayWallet } from "../../checkout/CheckoutData";
import { getZarnPayRemainingAmount } from "../../checkout/getZarnPayRemainingAmount";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppDispatch, useAppSelector, useAppStore } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { getSelectedPaymentCard } from "../getSelectedPaymentCard";
import { PaymentCardsSelect } from "../PaymentCardsSelect";
import { PaymentMethods } from "../PaymentMethods";
import { type PaymentMethodInputs, PaymentMethodRow } from "./PaymentMethodRow";
import { styles } from "./styles";

interface Props extends PaymentMethodInputs {
  navigator: ScreenNavigator;
  invoice?: CartInvoiceData;
  zarnPayWallet?: ZarnPayWallet;
}

const { ZARN_PAY_WALLET } = PaymentMethods;

/** The shop's own wallet; a card pays what it doesn't cover. */
export function PaymentMethodZarnPay({ navigator, invoice, zarnPayWallet, ...inputs }: Props) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const isMissing = useAppSelector(({ checkout }) => checkout.isZarnPayWalletMissing);
  // The row makes the same check, but it can't stop the hooks here from running. Without this one,
  // the wallet would be requested for orders that can't use it.
  const isOffered = present(inputs.validPaymentMethods).includes(ZARN_PAY_WALLET);
  // Runs after the first render and again when the method becomes offered later, not on every
  // change of the order.
  useEffect(() => {
    if (isOffered) dispatch(CheckoutActions.getZarnPayWallet());
  }, [dispatch, isOffered]);

  const remaining = getZarnPayRemainingAmount(invoice, zarnPayWallet);
  // With 40 remaining a card is needed; with 0 or less the wallet is enough alone.
  const isCovered = remaining <= 0;
  const choose = (id?: string) => {
    const { cards } = store.getState().paymentCard;
    // No card id goes out when the wallet covers everything, even if cards are saved, so the
    // caller isn't told to charge one.
    inputs.onChange(ZARN_PAY_WALLET, isCovered ? undefined : getSelectedPaymentCard(cards, id));
  };
  // The row calls this only while the method is selected. The retry button dispatches the same
  // request as the effect above, since the effect doesn't run again after a failure.
  const details = () => {
    if (isCovered) return null;
    return (
      <>
        {isMissing ? (
          <Button
            title={I18n.t("zarn_pay_retry")}
            onPress={() => dispatch(CheckoutActions.getZarnPayWallet())}
            style={styles.retry}
            textStyle={styles.link}
          />
        ) : null}
        <PaymentCardsSelect navigator={navigator} onCreateOrSelectCard={choose} />
      </>
    );
  };
  return (
    <PaymentMethodRow
      {...inputs}
      code={ZARN_PAY_WALLET}
      title={I18n.t("zarn_pay_wallet")}
      icon={ThemeManager.icons.zarnPay()}
      onPress={() => choose()}
      renderDetails={details}
    >
      {zarnPayWallet ? (
        <Price localizationId="zarn_pay_available" price={zarnPayWallet.balance} style={styles.good} />
      ) : (
        <Text allowFontScaling style={styles.note}>
          {I18n.t(isMissing ? "zarn_pay_failed" : "loading")}
        </Text>
      )}
      {remaining > 0 ? (
        <Price localizationId="zarn_pay_insufficient" price={remaining} style={styles.missing} />
      ) : null}
    </PaymentMethodRow>
  );
}
