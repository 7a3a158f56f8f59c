/*
 * Builds the list of payment methods from the props and the checkout state, keeps those that this
 * order and platform allow, and hands them to `PaymentChooser`. The choice isn't kept here: each
 * one goes through `choose`, which adds a card id where a card has to pay and calls the parent,
 * and it comes back as `currentPaymentMethod`. The details of the card method and of the wallet
 * show the same saved cards, and a card picked there runs through `choose` again with the code of
 * its method. Credits are a separate switch beside the methods.
 */
import { Platform, View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import type { CartInvoiceData } from "../../cart/CartData";
import { CheckoutActions } from "../../checkout/CheckoutActions";
import type { ZarnPayWallet } from "../../checkout/CheckoutData";
import { getZarnPayRemainingAmount } from "../../checkout/getZarnPayRemainingAmount";
import { getFormattedPrice } from "../../i18n/getFormattedPrice";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppDispatch, useAppSelector, useAppStore } from "../../store/AppHooks";
import { amountOf } from "../../utils/amountOf";
import { present } from "../../utils/present";
import { EMIPlans } from "../EMIPlans";
import { getSelectedPaymentCard } from "../getSelectedPaymentCard";
import { PaymentCardsSelect } from "../PaymentCardsSelect";
import { type OfferedMethod, PaymentChooser } from "../PaymentChooser";
import { PaymentMethods } from "../PaymentMethods";
import { CardNotes } from "./CardNotes";
import { CreditNotes } from "./CreditNotes";
import { styles } from "./styles";
import { ZarnPayNotes } from "./ZarnPayNotes";

export interface PaymentMethodProps {
  navigator: ScreenNavigator;
  /** The codes that the server allows for this order. */
  validPaymentMethods?: readonly string[] | null;
  currentPaymentMethod?: string;
  /**
   * Blocks the rows and the credits; the details beneath the chosen method don't receive it.
   */
  disabled?: boolean;
  /** With the id of a card where one pays. */
  onChange: (method: string, cardId?: string) => void;
  invoice?: CartInvoiceData;
  availableZarnCredit?: number;
  zarnCreditsEnabled?: boolean;
  zarnPayWallet?: ZarnPayWallet;
  onZarnCreditChange: (isUsed: boolean) => void;
  /** The most parts that a provider divides the amount into. */
  bnplMaxInstallments?: number;
}

const { APPLE_PAY, CC, COD, TABBY, TAMARA, VALU, ZARN_PAY_WALLET } = PaymentMethods;

/** The ways to pay for an order of the first-generation checkout. */
export function PaymentMethod(props: PaymentMethodProps) {
  const { currentPaymentMethod, onChange, navigator, invoice, zarnPayWallet } = props;
  const { zarnCreditsEnabled = false, bnplMaxInstallments: most } = props;
  // The amount may arrive as a string such as `1,250.50`, which has to become a number before it
  // is compared with 0 below.
  const credit = amountOf(props.availableZarnCredit);
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  const { selectCards, emiPlans, oc, isZarnPayWalletMissing } = useAppSelector(({ checkout }) => checkout);
  // The wallet is enough when nothing remains: 100 to pay with a balance of 100 leaves 0, while a
  // balance of 40 leaves 60 for a card.
  const isWalletEnough = getZarnPayRemainingAmount(invoice, zarnPayWallet) <= 0;

  // A press on a method's row names no card, so the default one is taken, or else the first;
  // without saved cards the id is undefined. A press on a card, or a new card, passes its id as
  // `wantedCard`.
  const choose = (code: string, wantedCard?: string) => {
    const takesCard = code === CC || (code === ZARN_PAY_WALLET && !isWalletEnough);
    // A card that was just added is in the store before this component is drawn with it.
    const { cards } = store.getState().paymentCard;
    onChange(code, takesCard ? getSelectedPaymentCard(cards, wantedCard) : undefined);
    // The chooser ignores a press on the method already chosen, so choosing it again isn't
    // tracked.
    if (code === TABBY || code === TAMARA) AnalyticsZAT.track(`${code}_bnpl_select`);
  };
  // The code is bound to the list, so a card picked beneath the wallet keeps the wallet as the
  // method instead of switching to payment by card.
  const cardsFor = (code: string) => (
    <PaymentCardsSelect navigator={navigator} onCreateOrSelectCard={(id) => choose(code, id)} />
  );
  // Without a number of parts, or with 0, the three providers' rows have no note.
  const instalments = most ? I18n.t("payment_installments", { count: most }) : undefined;
  const feePayment = amountOf(invoice?.feePayment);
  const fee = getFormattedPrice(feePayment, currency);
  // The order here is the order on the screen, whatever order the server's codes come in.
  const methods: OfferedMethod[] = [
    { code: APPLE_PAY, title: I18n.t("apple_pay") },
    {
      code: CC,
      title: I18n.t("pay_with_card"),
      note: <CardNotes />,
      // Only `false` takes away the cards and the plans; an absent `selectCards` leaves both.
      renderDetails: () =>
        selectCards === false ? null : (
          <>
            {cardsFor(CC)}
            <EMIPlans plans={emiPlans} />
          </>
        ),
    },
    {
      code: ZARN_PAY_WALLET,
      title: I18n.t("zarn_pay_wallet"),
      note: <ZarnPayNotes invoice={invoice} zarnPayWallet={zarnPayWallet} />,
      // A wallet that falls short needs a card for the rest. If the wallet itself is missing, a
      // button to ask for it again stands above the cards, which can be used meanwhile.
      renderDetails: () =>
        isWalletEnough ? null : (
          <>
            {isZarnPayWalletMissing ? (
              <Button
                title={I18n.t("zarn_pay_retry")}
                onPress={() => dispatch(CheckoutActions.getZarnPayWallet())}
                style={styles.retry}
                textStyle={styles.link}
              />
            ) : null}
            {cardsFor(ZARN_PAY_WALLET)}
          </>
        ),
    },
    { code: TABBY, title: I18n.t("tabby"), note: instalments },
    { code: TAMARA, title: I18n.t("tamara"), note: instalments },
    { code: VALU, title: I18n.t("valu"), note: instalments },
    {
      code: COD,
      title: I18n.t("pay_with_cash"),
      note:
        currentPaymentMethod === COD && feePayment > 0
          ? I18n.t("cod_message", { feePayment: fee })
          : undefined,
      // The server's message is shown whenever cash is chosen, even without a fee.
      renderDetails: () =>
        oc?.codMessage ? (
          <Text allowFontScaling style={styles.message}>
            {oc.codMessage}
          </Text>
        ) : null,
    },
  ];
  // These codes only pick from the list above, so a code without an entry there shows nothing, and
  // Apple Pay must be on iOS as well. While credits are off, their notes get no invoice and show
  // just the balance.
  const allowed = present(props.validPaymentMethods);
  return (
    <View style={styles.section}>
      <Text allowFontScaling accessibilityRole="header" style={styles.heading}>
        {I18n.t("payment_method")}
      </Text>
      <PaymentChooser
        methods={methods.filter(
          ({ code }) => allowed.includes(code) && (code !== APPLE_PAY || Platform.OS === "ios"),
        )}
        chosen={currentPaymentMethod}
        isBusy={props.disabled}
        onChoose={choose}
        credits={
          credit > 0
            ? {
                title: I18n.t("zarn_credit_header"),
                note: <CreditNotes credit={credit} invoice={zarnCreditsEnabled ? invoice : undefined} />,
                isUsed: zarnCreditsEnabled,
                onChange: props.onZarnCreditChange,
              }
            : undefined
        }
      />
    </View>
  );
}
