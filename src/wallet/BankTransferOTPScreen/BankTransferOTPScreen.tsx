/*
 * Takes the code that was sent to the account's phone and has a withdrawal confirmed with it. The
 * typed code is the only state kept here; errors, the busy state, the sending of codes and the
 * lock on resending come from `useWithdrawal`. That hook also gets the step to the next screen as
 * a callback. While it is busy, the input can't be edited and no new code can be asked for.
 */
import { useState } from "react";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FieldError } from "../../kit/FieldError";
import { FormUtils } from "../../kit/FormUtils";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { useTimeLeft } from "../../kit/Timer";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useHeldScreen } from "../../navigation/useHeldScreen";
import { StyleSheet } from "../../theme/StyleSheet";
import { contactText } from "../../utils/contactText";
import { Timer } from "../../utils/Timer";
import { useWithdrawal } from "./useWithdrawal";

export interface BankTransferOTPScreenProps extends ScreenProps {
  /** Gets the code. */
  phoneNumber: string;
  vCustomerBankAccount?: string;
  customerBankAccountCode: string;
  /** The same code, as the list of accounts selects by it. */
  selectedBankAccountId: string;
  /**
   * Text here, and made a number for `useWithdrawal`: "15" becomes 15.
   */
  transferAmount: string;
  /**
   * Not called here, but passed on to the screen that follows.
   */
  onCreateRequestSuccess: () => void;
}

/**
 * The button is enabled from the fourth digit on, and the input takes no more than eight
 * characters.
 */
const SHORTEST_CODE = 4;
const LONGEST_CODE = 8;

/** A code from the account's phone confirms the withdrawal. */
export const BankTransferOTPScreen: ScreenComponent<BankTransferOTPScreenProps> = (props) => {
  const { navigator, phoneNumber, vCustomerBankAccount, customerBankAccountCode, transferAmount } = props;
  const { onCreateRequestSuccess } = props;
  // Holds Latin digits only. The input converts before it strips, and must: `\D` matches Arabic
  // digits too, so stripping first would leave nothing of "١٢٣٤", which now becomes "1234".
  const [code, setCode] = useState("");
  // The next screen is pushed from the callback and not after `confirm`, since a withdrawal whose
  // answer was lost may turn out to be done when it is found in the list, and a call of `confirm`
  // may also end without one.
  const withdrawal = useWithdrawal(
    { customerBankAccountCode, vCustomerBankAccount },
    Number(transferAmount),
    () =>
      void navigator.push({
        screen: "zarn.BankTransferRequestedScreen",
        passProps: { onCreateRequestSuccess },
      }),
  );
  const { isBusy, isSendingCode, lockedUntil } = withdrawal;
  // Leaving, or a link that opens something else, has to wait until it is known what became of the
  // withdrawal.
  useHeldScreen(navigator, isBusy);
  // There may be no time left to tell, hence the zeros; the countdown itself is drawn only while
  // `lockedUntil` is set.
  const { minutes = 0, seconds = 0 } = useTimeLeft(lockedUntil, withdrawal.endLock) ?? {};
  const isComplete = code.length >= SHORTEST_CODE;
  // The keyboard's return key comes here too, past the button's `disabled`, so the length is
  // checked again: "123" goes nowhere.
  const confirm = () => {
    if (isComplete) void withdrawal.confirm(code);
  };
  return (
    <ScrollView isKeyboardAware keyboardShouldPersistTaps="handled" contentContainerStyle={styles.screen}>
      <Text allowFontScaling accessibilityRole="header" style={styles.header}>
        {I18n.t("bt_code_title")}
      </Text>
      <Text allowFontScaling style={styles.phone}>
        {I18n.t("bt_code_sent", { phone: contactText(phoneNumber) })}
      </Text>
      <TextInput
        accessibilityLabel={I18n.t("bt_code")}
        value={code}
        onChangeText={(text) => setCode(FormUtils.toLatinDigits(text).replace(/\D/g, ""))}
        onSubmitEditing={confirm}
        editable={!isBusy}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        maxLength={LONGEST_CODE}
        style={styles.code}
      />
      <FieldError error={withdrawal.error} style={styles.error} textStyle={styles.errorText} />
      <Button
        title={I18n.t("code_resend")}
        onPress={() => void withdrawal.sendCode()}
        disabled={Boolean(lockedUntil) || isBusy}
        isLoading={isSendingCode}
        style={[styles.resend, lockedUntil ? styles.dimmed : undefined]}
        textStyle={styles.resendText}
      />
      {lockedUntil ? (
        <Text allowFontScaling accessibilityRole="timer" style={styles.countdown}>
          {minutes}:{Timer.padNumber(seconds)}
        </Text>
      ) : null}
      <PrimaryButton
        title={I18n.t("bt_confirm_transfer")}
        onPress={confirm}
        isLoading={isBusy}
        disabled={!isComplete}
        style={styles.button}
      />
    </ScrollView>
  );
};

// Translated when the options are asked for, not on import.
BankTransferOTPScreen.options = () => ({ topBar: { title: { text: I18n.t("bank_transfer") } } });

/**
 * `code` runs left to right in every language. Its outline has no width, so on the web the line
 * beneath the digits is what marks the input.
 */
const styles = StyleSheet.create({
  screen: { alignItems: "center", padding: 24 },
  header: { textAlign: "center", fontSize: 20, lineHeight: 28, fontWeight: "bold" },
  phone: { marginTop: 8, textAlign: "center", fontSize: 15, lineHeight: 22, color: "$steelColor" },
  code: {
    width: 220,
    minHeight: 56,
    marginTop: 24,
    textAlign: "center",
    fontSize: 28,
    fontWeight: "bold",
    letterSpacing: 8,
    writingDirection: "ltr",
    borderBottomWidth: 2,
    borderBottomColor: "$accentColor",
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  error: { minHeight: 28, justifyContent: "center" },
  errorText: { textAlign: "center", fontSize: 13, color: "$redColor" },
  resend: { minHeight: 44, justifyContent: "center", paddingHorizontal: 12 },
  dimmed: { opacity: 0.4 },
  resendText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
  countdown: { fontSize: 14, fontWeight: "600", color: "$orangeColor" },
  button: { alignSelf: "stretch", marginTop: 24 },
});
