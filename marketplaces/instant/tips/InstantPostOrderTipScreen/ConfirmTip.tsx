/*
 * Draws the foot of the tip sheet, where the customer confirms the tip. The choice and the card
 * code come from the parent, which also does the paying in onConfirm; this code decides whether
 * the tip can be paid and which button is shown. That is a retry button, Apple Pay's own, or a
 * plain one.
 */
import { View } from "react-native";
import { getFormattedPrice } from "../../../../src/i18n/getFormattedPrice";
import { I18n } from "../../../../src/i18n/I18n";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import { Validation } from "../../../../src/kit/Validation";
import { WhenOnline } from "../../../../src/ordering/WhenOnline";
import { ApplePay } from "../../../../src/payment/ApplePay";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { TipChoice } from "./useTipChoice";

const { APPLE_PAY, CC, NO_PAYMENT } = PaymentMethods;

interface Props {
  choice: TipChoice;
  cvv: string;
  stage: "choosing" | "paying" | "lost";
  onConfirm: (approval?: { applePayToken: string }) => void;
}

/**
 * Credits alone must cover the whole tip: with 4 in credits, a tip of 5 can't be paid. A card
 * needs a valid code only if the order asks for one, and other methods need no more than a
 * settled, valid amount.
 */
function canBePaid({ tip, isSettled, isInvalid }: TipChoice, cvv: string): boolean {
  const { paymentMethodCode, tipAmount = 0, walletAmount = 0, isCvvRequired, creditCardType } = tip;
  if (!paymentMethodCode || tipAmount <= 0 || isInvalid || !isSettled) return false;
  if (paymentMethodCode === NO_PAYMENT) return walletAmount >= tipAmount;
  return paymentMethodCode !== CC || !isCvvRequired || !Validation.getCVVErrorFromType(cvv, creditCardType);
}

/** Pays what is shown above, and nothing else. */
export function ConfirmTip({ choice, cvv, stage, onConfirm }: Props) {
  const { tip, typed, isBusy, isUnsure, sendAgain } = choice;
  const { paymentMethodCode, tipAmount = 0, walletAmount = 0 } = tip;
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  const isReady = canBePaid(choice, cvv);
  // Rounds to hundredths, because 5 - 4.7 gives 0.2999999999999998 and the invoice should say 0.3.
  // Credits above the tip give 0, not a negative total.
  const due = Math.max(0, Math.round((tipAmount - walletAmount) * 100) / 100);
  const renderButton = () => {
    // While it isn't known whether the order took the choice, only sending it again is offered, so
    // nothing can be paid on an uncertain amount.
    if (isUnsure && !isBusy) {
      return <PrimaryButton title={I18n.t("retry")} onPress={sendAgain} style={styles.button} />;
    }
    // With nothing due there is nothing for Apple Pay to approve, so the plain button confirms
    // without a token. Once paying begins, the plain button takes over to show the loading state.
    if (paymentMethodCode === APPLE_PAY && due > 0 && stage === "choosing") {
      return (
        <ApplePay
          invoice={{ total: due }}
          disabled={!isReady}
          borderRadius={10}
          // What was approved is what the sheet showed: it takes no touches behind the phone's own.
          onPay={(applePayToken) => onConfirm({ applePayToken })}
        />
      );
    }
    // The price follows the field at once, ahead of the order's amount. The button stays disabled
    // until the two are settled. Empty text counts as 0.
    const price = getFormattedPrice(Number(typed) || 0, currency);
    return (
      <PrimaryButton
        title={I18n.t("instant_tip_confirm", { price })}
        isLoading={isBusy || stage !== "choosing"}
        disabled={!isReady && !isBusy}
        onPress={() => onConfirm()}
        style={styles.button}
      />
    );
  };
  return (
    <View style={styles.foot}>
      {stage === "lost" ? (
        <Text allowFontScaling aria-live="polite" style={styles.note}>
          {I18n.t("instant_tip_checking")}
        </Text>
      ) : null}
      <WhenOnline style={styles.button}>{renderButton()}</WhenOnline>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { gap: 10 },
  button: { minHeight: 50, borderRadius: 10 },
  note: { textAlign: "center", fontSize: 13, lineHeight: 18, color: "$instantGrayColor" },
});
