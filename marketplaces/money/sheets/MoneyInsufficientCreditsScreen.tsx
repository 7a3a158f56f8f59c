import { useRef } from "react";
import { Alert, View } from "react-native";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../src/i18n/I18n";
import type { OverlayHandle } from "../../../src/kit/Overlay";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { ApplePay } from "../../../src/payment/ApplePay";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { useApplePay } from "../../../src/payment/useApplePay";
import { useAppSelector } from "../../../src/store/AppHooks";
import { type CardDetails, goOn } from "../goOn";
import { type MoneyIntent, MoneyIntents } from "../MoneyConstants";
import type { MoneyAcceptCreditsRequestPayload, MoneyTransferPayload } from "../MoneyData";
import { MoneyRequestCreditsService } from "../MoneyRequestCreditsService";
import { MoneySendCreditsService } from "../MoneySendCreditsService";
import { acceptanceKey, moveCredits, transferKey } from "../moveCredits";
import { MoneyThemeManager } from "../theme/MoneyThemeManager";
import { useWork } from "../useWork";
import { CardSheet } from "./CardSheet";
import { Share } from "./rows";
import { styles } from "./styles";

export interface MoneyInsufficientCreditsScreenProps extends ScreenProps {
  /** Of the screen beneath, on which the story goes on. */
  mainScreenNavigator: ScreenNavigator;
  intent: MoneyIntent;
  /** What the balance lacks. */
  topupAmount: number;
  /** To send credits. */
  moneyTransferPayload?: MoneyTransferPayload;
  /** To accept a request. */
  moneyAcceptCreditsRequestPayload?: MoneyAcceptCreditsRequestPayload;
  isUnregisteredUser?: boolean;
  isCoffee?: boolean;
}

/** Sends credits that the balance doesn't cover: a card pays the rest, and for a coffee the phone may. */
export const MoneyInsufficientCreditsScreen: ScreenComponent = (
  props: MoneyInsufficientCreditsScreenProps,
) => {
  const { navigator, mainScreenNavigator, topupAmount } = props;
  const { moneyTransferPayload: transfer, moneyAcceptCreditsRequestPayload: acceptance } = props;
  const balance = useAppSelector(({ moneyInfo }) => moneyInfo.transferableBalance);
  const hasApplePay = useApplePay();
  const sheet = useRef<OverlayHandle>(null);
  const { isBusy, error, setError, run } = useWork();

  const send = async (paymentMethod: string) => {
    if (props.intent === MoneyIntents.REQUEST && acceptance) {
      return moveCredits(acceptanceKey(acceptance.transferRequestCode), () =>
        MoneyRequestCreditsService.acceptCreditsRequest(acceptance),
      );
    }
    if (!transfer) return undefined;
    return moveCredits(transferKey(transfer), () =>
      transfer.customerCode
        ? MoneySendCreditsService.transferCredits({ ...transfer, paymentMethod })
        : MoneySendCreditsService.transferInvitationCredits(transfer),
    );
  };

  const pay = (cardDetails: CardDetails) =>
    void run(async () => {
      const result = await send(cardDetails.paymentMethodCode);
      if (!result) return;
      sheet.current?.close();
      const isUnregisteredUser = transfer !== undefined && !transfer.customerCode;
      if (await goOn(mainScreenNavigator, result, { isUnregisteredUser, cardDetails })) return;
      Alert.alert(I18n.t("common_something_went_wrong"), "", [{ text: I18n.t("alert_ok") }], {
        cancelable: false,
      });
      await mainScreenNavigator.popToRoot();
    });

  return (
    <CardSheet
      ref={sheet}
      navigator={navigator}
      title={I18n.t("money_insufficient_balance_title")}
      subtitle={I18n.t("money_insufficient_balance_subtitle")}
      amount={topupAmount}
      above={
        balance > 0 ? (
          <View style={styles.row}>
            <Share
              icon={MoneyThemeManager.icons.moneyTransferBalance()}
              title={I18n.t("money_transferable_balance")}
              amount={balance}
              source={I18n.t("money_wallet_deduction")}
            />
          </View>
        ) : null
      }
      otherWay={
        hasApplePay && props.isCoffee ? (
          <ApplePay
            invoice={{ total: topupAmount }}
            buttonStyle={0}
            borderRadius={8}
            onPay={(applePayToken) =>
              pay({ paymentMethodCode: PaymentMethods.APPLE_PAY, applePayToken, cvv: "" })
            }
          />
        ) : null
      }
      isPaying={isBusy}
      error={error}
      onPay={({ id, cvv }) => pay({ paymentMethodCode: PaymentMethods.CC, idCustomerToken: id, cvv })}
      onChoose={() => setError("")}
      onForm={() => AnalyticsZAT.track("page_card")}
    />
  );
};

export default MoneyInsufficientCreditsScreen;
