/*
 * Takes a one-time code and uses it either to verify a card or to confirm a payment, depending on
 * whether card details were passed in. Submitting and resending both run through work, which lets
 * one of them through at a time. A refusal that comes with a text is shown under the field, and
 * other failures go to the general alert. After a resend a countdown keeps the button locked.
 */
import { useEffect, useRef, useState } from "react";
import { I18nManager, View } from "react-native";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { FieldError } from "../../../../src/kit/FieldError";
import { FormUtils } from "../../../../src/kit/FormUtils";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import { TextInput } from "../../../../src/kit/TextInput";
import { useFocusWhenSettled } from "../../../../src/kit/useFocusWhenSettled";
import type { AdcbEncryptedCard } from "../../../../src/payment/encryptPaymentCard";
import { withoutNulls } from "../../../../src/utils/withoutNulls";
import { type FoodAdcbCard, FoodCheckoutService } from "../../FoodCheckoutService";
import { payWithCode } from "./payWithCode";
import { styles } from "./styles";

/**
 * The presence of encryptedCardDetails tells the two uses apart, and with it what secretCode means
 * and what onSuccessfulOtp receives.
 */
type FoodAdcbOtpProps =
  /** Proves that a card is the customer's own. */
  | {
      /**
       * Kept for resending: a new code for a card is had by sending the card again.
       */
      encryptedCardDetails: AdcbEncryptedCard;
      /** The card's `adcbTokenizationCode`. */
      secretCode: string;
      onSuccessfulOtp: (card: FoodAdcbCard) => void;
    }
  /** Confirms a payment. */
  | {
      encryptedCardDetails?: undefined;
      /** The payment's client secret. */
      secretCode: string;
      onSuccessfulOtp: (answer: unknown) => void;
    };

/**
 * The number of boxes, the most that can be typed, and the length at which a code can be
 * submitted.
 */
const LENGTH = 8;
/**
 * In seconds.
 */
const RESEND_LOCK = 30;

/** What the bank itself says about a code. */
function refusalText(failure: unknown): string | undefined {
  // An error thrown in this component has no response, so it gives undefined here and ends in the
  // general alert.
  const { response } = failure as { response?: { data?: { error?: unknown } | null } };
  const text = response?.data?.error;
  // An empty text or a value of another type counts as no text.
  return typeof text === "string" && text ? text : undefined;
}

/** Takes the code that the bank has sent to the customer's phone. */
export function FoodAdcbOtp(props: FoodAdcbOtpProps) {
  const [code, setCode] = useState("");
  const [error, setError] = useState<string>();
  // Held in state because resending for a card brings a new one, which the next submit must use.
  const [secret, setSecret] = useState(props.secretCode);
  const [secondsLeft, setSecondsLeft] = useState(0);
  const [busyWith, setBusyWith] = useState<"submit" | "resend">();
  /** A second finger comes before the button is drawn anew. */
  const isBusy = useRef(false);
  const input = useRef<TextInput>(null);
  useFocusWhenSettled(input);

  // Each second sets the timer for the next one, from 30 down to 0, where it stops. The cleanup
  // clears a timer that is still waiting when the form goes away.
  useEffect(() => {
    if (secondsLeft === 0) return;
    const timer = setTimeout(() => setSecondsLeft(secondsLeft - 1), 1000);
    return () => clearTimeout(timer);
  }, [secondsLeft]);

  // The flags are lowered only after run has ended, so run mustn't reject. Both submit and resend
  // catch their own failures for this reason.
  const work = async (kind: "submit" | "resend", run: () => Promise<void>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setBusyWith(kind);
    await run();
    isBusy.current = false;
    setBusyWith(undefined);
  };

  const submit = async () => {
    try {
      if (props.encryptedCardDetails) {
        const { data } = await FoodCheckoutService.verifyAdcbCard({
          adcbTokenizationCode: secret,
          otpCode: code,
        });
        // Without a token the card can't be used, so the answer is treated as a failure.
        if (!data?.adcbTokenCode) throw new Error("A card without a token");
        props.onSuccessfulOtp(withoutNulls(data));
      } else props.onSuccessfulOtp(await payWithCode(secret, code));
    } catch (failure) {
      const text = refusalText(failure);
      // Also clears an earlier refusal when there is no text this time, so a failure is told in
      // one place: under the field or in the alert.
      setError(text);
      if (!text) showGenericError(getDefaultApiError(failure));
    }
  };

  const resend = async () => {
    try {
      if (props.encryptedCardDetails) {
        const { data } = await FoodCheckoutService.addAdcbCard(props.encryptedCardDetails);
        if (!data?.adcbTokenizationCode) throw new Error("A card without a code");
        // Replaces the code that the card was first added with. A payment keeps its secret.
        setSecret(data.adcbTokenizationCode);
      } else await FoodCheckoutService.paymentOtpResend({ clientSecret: secret });
      // Set only after a success, so a resend that failed can be tried again at once.
      setSecondsLeft(RESEND_LOCK);
    } catch (failure) {
      showGenericError(getDefaultApiError(failure));
    }
  };

  const type = (text: string) => {
    setError(undefined);
    // The digits are made Latin first, because \D removes everything but 0 to 9 and would drop the
    // others. "12-34" becomes "1234".
    setCode(FormUtils.toLatinDigits(text).replace(/\D/g, ""));
  };
  // A submit under way locks the resend button too, as does the countdown.
  const isLocked = secondsLeft > 0 || busyWith !== undefined;
  // The boxes only picture the code and are hidden from screen readers; the one real input takes
  // the typing. The box at index code.length is marked as next: the fourth after three digits,
  // none after eight. The keyboard's submit key checks for the full length itself, as the button's
  // disabled state doesn't hold it back. While an error is shown the resend button is gone, and
  // typing brings it back.
  return (
    <View>
      <View style={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {I18n.t("food_adcb_otp")}
        </Text>
        <View style={styles.code}>
          <View aria-hidden style={[styles.boxes, I18nManager.isRTL && styles.mirrored]}>
            {Array.from({ length: LENGTH }, (_, index) => (
              <View key={index} style={[styles.box, index === code.length && styles.nextBox]}>
                <Text style={styles.digit}>{code[index] ?? ""}</Text>
              </View>
            ))}
          </View>
          <TextInput
            ref={input}
            accessibilityLabel={I18n.t("food_adcb_otp")}
            aria-invalid={error ? true : undefined}
            autoComplete="one-time-code"
            autoFocus
            caretHidden
            keyboardType="number-pad"
            maxLength={LENGTH}
            value={code}
            onChangeText={type}
            onSubmitEditing={() => code.length === LENGTH && void work("submit", submit)}
            style={styles.input}
          />
        </View>
        <FieldError error={error} style={error ? styles.error : undefined} textStyle={styles.errorText} />
        {error ? null : (
          <Button
            title={secondsLeft > 0 ? String(secondsLeft) : I18n.t("resend_otp")}
            disabled={isLocked}
            isLoading={busyWith === "resend"}
            onPress={() => void work("resend", resend)}
            style={styles.resend}
            textStyle={[styles.resendText, isLocked && styles.lockedText]}
          />
        )}
      </View>
      <View style={styles.bar}>
        <PrimaryButton
          title={I18n.t("food_submit")}
          disabled={code.length < LENGTH}
          isLoading={busyWith === "submit"}
          onPress={() => void work("submit", submit)}
        />
      </View>
    </View>
  );
}
