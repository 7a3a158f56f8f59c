/*
 * Starts a top-up for the chosen card and hands it to the result's screen, which has the card
 * charged. Before that it looks for an earlier top-up whose end the customer hasn't been told, and
 * deals with that one instead of starting another. All of this runs inside useWork, whose busy
 * flag locks the sheet and whose error appears above the button. The sheet closes itself before
 * the result is pushed onto the screen beneath.
 */
import { useRef } from "react";
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import type { OverlayHandle } from "../../../src/kit/Overlay";
import { Text } from "../../../src/kit/Text";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import type { OrderEnd } from "../../../src/ordering/OrderKind";
import { findLeftOrder, forgetOrder, refusalOf } from "../../../src/ordering/placeOrder";
import { tellOrderEnd } from "../../../src/ordering/tellOrderEnd";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { useIsHere } from "../../../src/utils/useIsHere";
import type { MoneyTopupStatusData } from "../MoneyData";
import { MoneyTopupCreditsService } from "../MoneyTopupCreditsService";
import { topUps } from "../moneyOrders";
import type { MoneyTopupCreditsSuccessScreenProps } from "../results/MoneyTopupCreditsSuccessScreen";
import MoneyThemeManager from "../theme/MoneyTheme";
import { useWork } from "../useWork";
import { CardSheet } from "./CardSheet";
import { styles } from "./styles";
import type { ChosenCard } from "./useCards";

export interface MoneyTopupCreditsScreenProps extends ScreenProps {
  /**
   * Both shown as the card's charge and sent to the server as the amount.
   */
  topupAmount: number;
  /** Of the screen beneath, on which the result is shown. */
  mainScreenNavigator: ScreenNavigator;
}

/** Has a card pay for credits. Nothing is charged yet by what is sent here: the result's screen does that. */
export const MoneyTopupCreditsScreen: ScreenComponent = (props: MoneyTopupCreditsScreenProps) => {
  const { navigator, mainScreenNavigator, topupAmount } = props;
  const sheet = useRef<OverlayHandle>(null);
  const { isBusy, error, setError, run } = useWork();
  const isHere = useIsHere();

  // The screen's own navigation props are left out of the type, as callers here have only the
  // result's data to give.
  const showResult = async (passProps: Omit<MoneyTopupCreditsSuccessScreenProps, keyof ScreenProps>) => {
    sheet.current?.close();
    await mainScreenNavigator.push({ screen: "zarn.MoneyTopupCreditsSuccessScreen", passProps });
  };

  /**
   * What an earlier payment has come to is told first. One that still waits for the bank is gone on with on the result's
   * screen: the bank's page would lie beneath this sheet.
   */
  const tellEarlier = (end: OrderEnd<MoneyTopupStatusData>) => {
    // Not every kind of end has an order number, so the type is narrowed before it is read.
    const topupCode = "orderNumber" in end ? (end.orderNumber ?? "") : "";
    tellOrderEnd(topUps(), end, {
      // Passes the code alone, without card or client secret, so the result's screen follows the
      // old payment and doesn't charge the card chosen now.
      pay: () => void run(() => showResult({ topupCode })),
      // Drops the kept record, so that it no longer stands in the way of a new top-up.
      giveUp: () => void forgetOrder(topUps(), topupCode),
    });
  };

  const pay = ({ id, cvv }: ChosenCard) =>
    run(async () => {
      // Has to come before the new top-up is asked for, or a customer whose first payment is still
      // open could pay twice.
      const earlier = await findLeftOrder(topUps(), isHere);
      // The search takes time, and whoever has left the sheet meanwhile must not start a payment.
      if (!isHere()) return;
      if (earlier) return tellEarlier(earlier);
      // A failed call becomes undefined, so a refusal, a lost answer and a record without code or
      // secret all end in the same message below.
      const answer = await MoneyTopupCreditsService.topup({ amount: topupAmount }).catch(() => undefined);
      const { topupCode, clientSecret } = answer?.data ?? {};
      if (!answer || !topupCode || !clientSecret) {
        throw refusalOf({ error: I18n.t("money_transaction_failed_message") });
      }
      // The order matters to the customer only from here on: the code names it, the secret lets
      // the card pay it.
      await showResult({
        topupCode,
        clientSecret,
        cardDetails: { paymentMethodCode: PaymentMethods.CC, cvv, idCustomerToken: id },
        data: answer.data,
      });
    });

  return (
    <CardSheet
      ref={sheet}
      navigator={navigator}
      title={I18n.t("money_topup_overlay_title")}
      amount={topupAmount}
      opensChooser
      note={
        <View style={styles.note}>
          <Image source={MoneyThemeManager.icons.moneyWarningAlert()} style={styles.noteIcon} />
          <Text allowFontScaling style={styles.noteText}>
            {I18n.t("money_topup_alert_message")}
          </Text>
        </View>
      }
      isPaying={isBusy}
      error={error}
      onPay={(card) => void pay(card)}
      onChoose={() => setError("")}
    />
  );
};

export default MoneyTopupCreditsScreen;
