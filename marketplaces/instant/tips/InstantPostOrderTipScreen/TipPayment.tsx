/*
 * Shows what pays the tip and lets the customer change it. The tip, the credit balance and the
 * handlers come from the shared choice; a press on the credits or a method picked in the overlay
 * goes back to that choice and returns as a new tip. Depending on the tip, the sheet shows a
 * button to add a method, the chosen method with its code field, or a hint why it can't be paid
 * yet.
 */
import { Platform, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { CvvInput } from "../../../../src/payment/CvvInput";
import { getPaymentMethodData } from "../../../../src/payment/getPaymentMethodData";
import { PaymentCredits } from "../../../../src/payment/PaymentChooser";
import { PaymentMethodLine } from "../../../../src/payment/PaymentMethodPreview";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { CvvHint } from "../../../../src/payment/SavedCards";
import type { useCardCode } from "../../../../src/payment/useCardCode";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { InstantPaymentMethodDetails, InstantPaymentOption } from "../../cart/InstantCartData";
import { TipHint } from "./TipHint";
import type { TipChoice, TipPaymentData } from "./useTipChoice";

const { APPLE_PAY, CC, NO_PAYMENT } = PaymentMethods;

interface Props {
  navigator: ScreenNavigator;
  choice: TipChoice;
  isLocked: boolean;
  code: ReturnType<typeof useCardCode>;
  paymentData?: TipPaymentData;
  methods: InstantPaymentMethodDetails["paymentMethodConfigs"];
}

/**
 * Comparing with false keeps a method when the config has no list at all, since includes then
 * gives undefined. A list with only the card drops Apple Pay, while no list keeps both.
 */
const usualOptions = (config: TipPaymentData["config"] = {}): InstantPaymentOption[] =>
  [CC, APPLE_PAY]
    .filter((code) => config.available_payment_methods?.includes(code) !== false)
    .map((code) => ({ code, isActive: true, desc: getPaymentMethodData(code).text }));

/** What pays the tip: one of the ways that the order offers, and credits as far as they go. */
export function TipPayment({ navigator, choice, isLocked, code, paymentData, methods }: Props) {
  const { tip, balance, isBusy, pressCredits, chooseMethod } = choice;
  const { paymentMethodCode, paymentToken, walletAmount = 0, tipAmount = 0 } = tip;
  const { config, cards = [] } = paymentData ?? {};
  // Nothing may change while a choice is being written or a tip is being paid, or the order could
  // differ from what is confirmed.
  const isOff = isBusy || isLocked;
  // Credits count as used when they pay alone, which has a method code of its own, or when part of
  // the tip comes from them.
  const hasCredits = paymentMethodCode === NO_PAYMENT || walletAmount > 0;
  // Compares the whole balance and not the part in use. With credits on, a balance of 9 covers a
  // tip of 5, while a balance of 2 leaves 3 for another method.
  const isCovered = hasCredits && balance >= tipAmount;

  // Not every order says how its tip can be paid.
  const offered = present(methods).length > 0 ? present(methods) : [{ paymentOptions: usualOptions(config) }];
  // Opens the list of methods over this sheet, one overlay at a time, so a double press doesn't
  // open two. The codes of the active options are collected from all configs into one list, and
  // entries that are missing are skipped. The pick comes back through chooseMethod.
  const showMethods = () =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.InstantSelectPaymentMethodScreen",
      passProps: {
        paymentMethodCode,
        paymentToken,
        paymentMethodDetails: {
          paymentMethodConfigs: offered,
          activePaymentMethodCodes: offered
            .flatMap(({ paymentOptions }) => present(paymentOptions))
            .flatMap(({ code: method, isActive }) => (isActive ? [method] : [])),
        },
        paymentCards: cards,
        onSelectedMethod: chooseMethod,
      },
    });
  // Unlike in usualOptions, a missing list counts as no here: Apple Pay has to be named by the
  // config, and the phone has to run iOS.
  const hasApplePay = Platform.OS === "ios" && config?.available_payment_methods?.includes(APPLE_PAY);
  // Used while no method is chosen. The button appears only if there is something to choose from,
  // a saved card or Apple Pay. Otherwise a hint says what is missing: with credits of 2 switched
  // on for a tip of 5, that the credits aren't enough, and without credits, that a method is
  // needed.
  const renderChoice = () => {
    if (cards.length > 0 || hasApplePay) {
      return (
        <Button
          title={I18n.t("instant_add_payment_method")}
          disabled={isOff}
          onPress={showMethods}
          style={styles.choose}
          textStyle={styles.chooseText}
        />
      );
    }
    const isShort = hasCredits && !isCovered;
    return (
      <TipHint
        text={I18n.t(isShort ? "instant_credits_not_sufficient" : "instant_add_payment_method_for_tip")}
      />
    );
  };
  // A missing method is checked before the credits, so the choice is offered even where the
  // balance would do. Once credits cover the tip, the method is hidden, as it has nothing to pay.
  // Credits as the only method get an extra hint when they fall short.
  return (
    <View style={styles.payment}>
      <View style={styles.head}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t("instant_payment_method")}
        </Text>
        {paymentMethodCode ? (
          <Button
            title={I18n.t("change")}
            disabled={isOff}
            onPress={showMethods}
            style={styles.change}
            textStyle={[styles.link, isOff && styles.dimmed]}
          />
        ) : null}
      </View>
      {balance === 0 ? null : (
        <PaymentCredits
          isSwitch
          note={
            <Price
              allowFontScaling
              price={balance}
              localizationId="instant_use_zarn_credits"
              style={styles.balance}
            />
          }
          isUsed={hasCredits}
          isBusy={isOff}
          onChange={pressCredits}
        />
      )}
      {!paymentMethodCode ? renderChoice() : isCovered ? null : <Method {...{ tip, code }} />}
      {paymentMethodCode === NO_PAYMENT && !isCovered ? (
        <TipHint text={I18n.t("instant_credits_not_sufficient")} />
      ) : null}
    </View>
  );
}

/**
 * A card is looked up by its brand in capitals together with its mask, and the other methods by
 * their code. The code field and its hint appear only for a card whose tip requires the code,
 * which is the same condition that ConfirmTip checks before it lets the tip be paid.
 */
function Method({ tip, code }: { tip: TipChoice["tip"]; code: Props["code"] }) {
  const { paymentMethodCode, creditCardType, creditCardMask, isCvvRequired } = tip;
  const isCard = paymentMethodCode === CC;
  const method = isCard
    ? getPaymentMethodData(creditCardType?.toUpperCase(), creditCardMask)
    : getPaymentMethodData(paymentMethodCode);
  return (
    <View>
      <View style={styles.method}>
        <View style={styles.line}>
          <PaymentMethodLine {...method} />
        </View>
        {isCard && isCvvRequired ? (
          <CvvInput value={code.cvv} onChange={code.setCvv} brand={creditCardType} />
        ) : null}
      </View>
      {isCard && isCvvRequired ? <CvvHint cvv={code.cvv} brand={creditCardType} /> : null}
    </View>
  );
}

/**
 * The method's line takes the width that the code field leaves. The button for changing it dims
 * when it is off, through a style of its text.
 */
const styles = StyleSheet.create({
  payment: { gap: 10 },
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 44 },
  title: { fontSize: 16, fontWeight: "bold", color: "$instantCTAColor" },
  change: { minHeight: 44, justifyContent: "center" },
  link: { fontSize: 14, fontWeight: "bold", color: "$instantPrimaryColor" },
  dimmed: { opacity: 0.4 },
  balance: { fontSize: 14, color: "$instantCTAColor" },
  choose: {
    minHeight: 48,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: 8,
    borderColor: "$instantPrimaryColor",
  },
  chooseText: { fontSize: 15, fontWeight: "bold", color: "$instantPrimaryColor" },
  method: { flexDirection: "row", alignItems: "center", gap: 10, minHeight: 44 },
  line: { flex: 1 },
});
