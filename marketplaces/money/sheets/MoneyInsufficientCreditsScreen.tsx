/*
 * Lets a transfer or an accepted request go out although the balance is too small, by working out
 * what is missing and having a card pay it. The total is fixed when the sheet opens, while the
 * missing part is worked out again whenever the balance changes. A press on any of the pay buttons
 * goes through the same path: send the order with the current shortfall, close the sheet, then let
 * goOn lead the screen beneath to what the answer asks for. The card's details stay out of the
 * order itself and travel on to the next screen. Once the balance covers everything, the cards
 * give way to a plain send button.
 */
import { useRef, useState } from "react";
import { Alert, View } from "react-native";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../src/i18n/I18n";
import type { OverlayHandle } from "../../../src/kit/Overlay";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { WhenOnline } from "../../../src/ordering/WhenOnline";
import { ApplePay } from "../../../src/payment/ApplePay";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { useApplePay } from "../../../src/payment/useApplePay";
import { ErrorLine } from "../ErrorLine";
import { type CardDetails, goOn } from "../goOn";
import { type MoneyIntent, MoneyIntents } from "../MoneyConstants";
import type { MoneyAcceptCreditsRequestPayload, MoneyTransferPayload } from "../MoneyData";
import { MoneyPrimaryButton } from "../MoneyPrimaryButton";
import { MoneyRequestCreditsService } from "../MoneyRequestCreditsService";
import { MoneySendCreditsService } from "../MoneySendCreditsService";
import { acceptanceKey, moveCredits, transferKey } from "../moveCredits";
import { shortfall } from "../shortfall";
import { showHistory, TRANSACTIONS } from "../showHistory";
import MoneyThemeManager from "../theme/MoneyTheme";
import { useMoneyInfo } from "../useMoneyInfo";
import { usePrice } from "../usePrice";
import { useWork } from "../useWork";
import { CardSheet } from "./CardSheet";
import { Share } from "./rows";
import { styles } from "./styles";

/**
 * One of the two payloads is expected, and intent decides whether the acceptance is looked at.
 * With neither of them a press sends nothing and the sheet stays open.
 */
export interface MoneyInsufficientCreditsScreenProps extends ScreenProps {
  /** Of the screen beneath, on which the story goes on. */
  mainScreenNavigator: ScreenNavigator;
  /**
   * Only REQUEST together with an acceptance payload accepts a request; in any other case the
   * transfer payload is sent.
   */
  intent: MoneyIntent;
  /** What the balance lacked when the sheet was opened. */
  topupAmount: number;
  /** To send credits. */
  moneyTransferPayload?: MoneyTransferPayload;
  /** To accept a request. */
  moneyAcceptCreditsRequestPayload?: MoneyAcceptCreditsRequestPayload;
  isUnregisteredUser?: boolean;
  /**
   * Offers Apple Pay beside the cards, if the phone has it and the balance isn't being loaded.
   */
  isCoffee?: boolean;
}

/** What is to go out, and what the balance lacks for it by now: one whose answer was lost may have changed that. */
function useShares({ moneyTransferPayload: transfer, topupAmount }: MoneyInsufficientCreditsScreenProps) {
  const info = useMoneyInfo();
  const { transferableBalance: balance, isBalanceKnown } = info;
  // An acceptance carries no total, so it is put together from the balance and the shortfall: 47.5
  // + 12.5 = 60. It is kept in state because a later balance would otherwise shift it: 10 + 12.5
  // would make 22.5 of the same request. Zero means that the total isn't known.
  const [total] = useState(transfer?.amount ?? (isBalanceKnown ? balance + topupAmount : 0));
  // With a total of 60, a balance of 10 lacks 50 and one of 90 lacks nothing. Without a known
  // balance or total, the amount from the opening of the sheet stands.
  const lack = isBalanceKnown && total > 0 ? shortfall(balance, total) : topupAmount;
  return { info, balance, total, lack };
}

/** Sends credits that the balance doesn't cover: a card pays the rest, and for a coffee the phone may. */
export const MoneyInsufficientCreditsScreen: ScreenComponent = (
  props: MoneyInsufficientCreditsScreenProps,
) => {
  const { navigator, mainScreenNavigator } = props;
  const { moneyTransferPayload: transfer, moneyAcceptCreditsRequestPayload: acceptance } = props;
  const { info, balance, total, lack } = useShares(props);
  const price = usePrice();
  const hasApplePay = useApplePay();
  const sheet = useRef<OverlayHandle>(null);
  const { isBusy, error, setError, run } = useWork();

  // The sheet has to go first, since the history opens on the screen beneath it.
  const onLook = () => {
    sheet.current?.close();
    showHistory(mainScreenNavigator, TRANSACTIONS);
  };
  // Gives undefined when there is nothing to send. The payment method matters only for a transfer
  // to a customer with a code.
  const send = async (paymentMethod: string | undefined) => {
    if (props.intent === MoneyIntents.REQUEST && acceptance) {
      return moveCredits({
        key: acceptanceKey(acceptance.transferRequestCode),
        total,
        lack,
        // The spread comes first so that the current shortfall replaces the one in the payload. A
        // covered request sends 0 here, where a transfer sends null.
        send: () => MoneyRequestCreditsService.acceptCreditsRequest({ ...acceptance, topupAmount: lack }),
        onLook,
      });
    }
    if (!transfer) return undefined;
    // A shortfall of 0 becomes null, and the amount that came with the payload is overwritten
    // either way.
    const payload = { ...transfer, topupAmount: lack || null };
    const { transferCredits, transferInvitationCredits } = MoneySendCreditsService;
    return moveCredits({
      key: transferKey(transfer),
      name: transfer.mappedName,
      total,
      lack,
      // Without a customer code the recipient is invited instead, and the invitation names no
      // payment method. Where none was chosen, spreading undefined adds no key to the transfer.
      send: () =>
        transfer.customerCode
          ? transferCredits({ ...payload, ...(paymentMethod && { paymentMethod }) })
          : transferInvitationCredits(payload),
      onLook,
    });
  };

  const pay = (cardDetails?: CardDetails) =>
    void run(async () => {
      // Just the method's code goes along with the order. The card's id, the CVV or the Apple Pay
      // token are handed to goOn below.
      const result = await send(cardDetails?.paymentMethodCode);
      if (!result) return;
      sheet.current?.close();
      // An acceptance has no transfer payload and so never counts as going to an unregistered
      // user.
      const isUnregisteredUser = transfer !== undefined && !transfer.customerCode;
      // goOn says whether it knew where the answer leads. If not, the customer is told and brought
      // back to the first screen; the sheet is closed by then.
      if (await goOn(mainScreenNavigator, result, { isUnregisteredUser, cardDetails })) return;
      Alert.alert(I18n.t("common_something_went_wrong"), "", [{ text: I18n.t("alert_ok") }], {
        cancelable: false,
      });
      await mainScreenNavigator.popToRoot();
    });

  const fromBalance = (amount: number) => (
    <View style={styles.row}>
      <Share
        icon={MoneyThemeManager.icons.moneyTransferBalance()}
        title={I18n.t("money_transferable_balance")}
        amount={amount}
        source={I18n.t("money_wallet_deduction")}
      />
    </View>
  );
  // Decides on the title, the subtitle and whether cards appear at all, so the sheet can turn from
  // one form into the other while it is open.
  const isEnough = lack === 0;
  return (
    <CardSheet
      ref={sheet}
      navigator={navigator}
      title={I18n.t(isEnough ? "money_enough_balance_title" : "money_insufficient_balance_title")}
      subtitle={isEnough ? undefined : I18n.t("money_insufficient_balance_subtitle")}
      amount={lack}
      above={balance > 0 ? fromBalance(balance) : null}
      withoutCard={
        isEnough ? (
          <>
            {fromBalance(total)}
            <ErrorLine text={error} />
            <WhenOnline style={styles.offline}>
              <MoneyPrimaryButton
                title={I18n.t("money_send_amount", { price: price(total) })}
                isLoading={isBusy || info.isLoading}
                onPress={() => pay()}
              />
            </WhenOnline>
          </>
        ) : undefined
      }
      otherWay={
        hasApplePay && props.isCoffee && !info.isLoading ? (
          <ApplePay
            invoice={{ total: lack }}
            buttonStyle={0}
            borderRadius={8}
            onPay={(applePayToken) =>
              pay({ paymentMethodCode: PaymentMethods.APPLE_PAY, applePayToken, cvv: "" })
            }
          />
        ) : null
      }
      isPaying={isBusy}
      isWeighing={info.isLoading}
      error={error}
      onPay={({ id, cvv }) => pay({ paymentMethodCode: PaymentMethods.CC, idCustomerToken: id, cvv })}
      onChoose={() => setError("")}
      onForm={() => AnalyticsZAT.track("page_card")}
    />
  );
};

export default MoneyInsufficientCreditsScreen;
