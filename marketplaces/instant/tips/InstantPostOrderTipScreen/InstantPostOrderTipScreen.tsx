/*
 * Shows the sheet where a customer tips the rider of a placed order. It loads the payment config
 * and saved cards, and useTipChoice combines them with the order's tip into one choice that the
 * amount, payment and confirm parts share. Confirming locks those parts and hands the tip to
 * payTip, which reports whether it is over. The order's page hears of changes through onUpdate.
 */
import { useRef, useState } from "react";
import { Keyboard, View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { useAPI } from "../../../../src/api/useAPI";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { cardsIn } from "../../../../src/payment/cardsIn";
import { PaymentCardService } from "../../../../src/payment/PaymentCardService";
import { useCardCode } from "../../../../src/payment/useCardCode";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { useIsHere } from "../../../../src/utils/useIsHere";
import type { InstantPaymentMethodDetails } from "../../cart/InstantCartData";
import { InstantCartService } from "../../cart/InstantCartService";
import type { InstantMeans } from "../../orders/instantPayment";
import type { InstantPostOrderTip, InstantPostOrderTipOption, TippedOrder } from "../InstantPostOrderTip";
import { payTip } from "../payTip";
import { ConfirmTip } from "./ConfirmTip";
import { TipAmount } from "./TipAmount";
import { TipPayment } from "./TipPayment";
import { type TipPaymentData, useTipChoice } from "./useTipChoice";

export interface InstantPostOrderTipScreenProps extends ScreenProps {
  orderNr: string;
  /** Opened from the page that follows the order, and not from the one that tells all about it. */
  isTracking?: boolean;
  selectedDriverTipOption: InstantPostOrderTipOption;
  postOrderTipDetails: InstantPostOrderTip;
  title?: string;
  subtitle?: string;
  /**
   * May be absent; TipPayment then builds the usual methods from the loaded config.
   */
  poTipPaymentMethodConfigs?: InstantPaymentMethodDetails["paymentMethodConfigs"];
  /** Gets the order as it is after each change. */
  onPostOrderTipScreenUpdated?: (order: TippedOrder) => void;
  /** Of the page beneath, which is still there when the bank shows its own. */
  parentNavigator: ScreenNavigator;
}

/**
 * Both requests run together, and if either fails the whole load fails, so the sheet shows one
 * error with one retry.
 */
async function loadPaymentData(): Promise<{ data: TipPaymentData }> {
  const [config, cards] = await Promise.all([
    InstantCartService.getPaymentConfig(),
    PaymentCardService.getPaymentCards(),
  ]);
  return { data: { config: config.data, cards: cardsIn(cards.data) } };
}

/** Thanks the rider of an order that is placed. */
export function InstantPostOrderTipScreen(props: InstantPostOrderTipScreenProps) {
  const { navigator, parentNavigator, orderNr, isTracking = false, title, subtitle } = props;
  const { onPostOrderTipScreenUpdated: onUpdate, poTipPaymentMethodConfigs } = props;
  const sheet = useRef<OverlayHandle>(null);
  // Paying can outlast this sheet, which closes when the bank's page opens, so state is set only
  // while it is still here.
  const isHere = useIsHere();
  const [data, state, message, , reload] = useAPI(loadPaymentData, undefined);
  // The choice starts before the payment data is there and gets undefined until then. The offered
  // amount goes through amountOf, as the server may send a text such as "5.00".
  const choice = useTipChoice(
    {
      orderNr,
      isTracking,
      tip: props.postOrderTipDetails,
      amount: amountOf(props.selectedDriverTipOption.amount),
      onUpdate,
    },
    data ?? undefined,
  );
  const { tip } = choice;
  // Kept here because three places need the card code: TipPayment edits it, ConfirmTip checks it
  // and payTip sends it.
  const code = useCardCode(tip.paymentToken);
  // "lost" means that an answer is missing and the tip is being looked for. It locks the sheet
  // just as "paying" does.
  const [stage, setStage] = useState<"choosing" | "paying" | "lost">("choosing");
  const isLocked = stage !== "choosing";
  const close = () => sheet.current?.close();

  // Takes an Apple Pay token only from the Apple Pay button; for the other methods the approval
  // stays empty.
  const onConfirmTip = async (approval: Pick<InstantMeans, "applePayToken"> = {}) => {
    if (isLocked) return;
    Keyboard.dismiss();
    AnalyticsZAT.track("submit_tip", { oid: orderNr, lc: isTracking ? "track_screen" : "order_details" });
    setStage("paying");
    // Pays the amount that the order holds, not the text in the field; ConfirmTip lets a press
    // through only once the choice is settled. An empty method or code is sent as undefined. The
    // parent's navigator is used because this sheet is closed before the bank's page is shown.
    const isOver = await payTip({
      orderNr,
      tipAmount: tip.tipAmount ?? 0,
      isTracking,
      navigator: parentNavigator,
      means: {
        ...approval,
        paymentMethodCode: tip.paymentMethodCode || undefined,
        idCustomerToken: tip.paymentToken,
        cvv: code.cvv || undefined,
      },
      onUpdate,
      onBankPage: close,
      onLost: () => isHere() && setStage("lost"),
    });
    // After the bank's page this sheet is gone, and there is nothing left to reset or close.
    if (!isHere()) return;
    // The card code is dropped after each attempt, also a refused one, so the next attempt needs
    // it typed again.
    code.setCvv("");
    setStage("choosing");
    // False leaves the sheet open for another try, as after a refused confirmation.
    if (isOver) close();
  };

  return (
    <Overlay ref={sheet} navigator={navigator} shouldHandleKeyboard accessibilityLabel={title}>
      {() => (
        <View style={styles.content}>
          <View style={styles.texts}>
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            {subtitle ? (
              <Text allowFontScaling style={styles.subtitle}>
                {subtitle}
              </Text>
            ) : null}
          </View>
          <View style={styles.body}>
            <FeedbackView
              state={state}
              offsetHeader="none"
              errorView={{ message, buttonText: I18n.t("retry"), buttonAction: () => void reload() }}
            >
              {() => (
                <View style={styles.choices}>
                  <TipAmount choice={choice} isLocked={isLocked} />
                  <TipPayment
                    navigator={navigator}
                    choice={choice}
                    isLocked={isLocked}
                    code={code}
                    paymentData={data ?? undefined}
                    methods={poTipPaymentMethodConfigs}
                  />
                  <ConfirmTip choice={choice} cvv={code.cvv} stage={stage} onConfirm={onConfirmTip} />
                </View>
              )}
            </FeedbackView>
          </View>
        </View>
      )}
    </Overlay>
  );
}

/**
 * The minimum height of the body keeps room for the choices, so the sheet doesn't start out small
 * while the data loads.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 24, paddingBottom: "$safeAreaBottomSpacing + 16" },
  texts: { gap: 4, paddingHorizontal: "$edgeSpacing" },
  title: { fontSize: "$instantHeading", fontWeight: "bold", color: "$instantCTAColor" },
  subtitle: { fontSize: 14, lineHeight: 20, color: "$instantGrayColor" },
  body: { minHeight: 330 },
  choices: { gap: 18, paddingHorizontal: "$edgeSpacing" },
});
