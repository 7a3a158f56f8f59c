/*
 * Takes the customer through proving a phone number, one step on screen at a time. The state and
 * the requests live in useOtp: this code chooses what to draw from that state and passes typing
 * and presses back to it. The number form is drawn while the number is being edited, and the code
 * entry after that. Both steps share one loading flag and one error.
 */
import { ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FormUtils } from "../../kit/FormUtils";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { TextInput } from "../../kit/TextInput";
import { Timer } from "../../kit/Timer";
import { useAppSelector } from "../../store/AppHooks";
import { contactText } from "../../utils/contactText";
import { GameHtml } from "../shell/GameHtml";
import { ZURText } from "../shell/ZURText";
import { styles } from "./styles";
import { useOtp } from "./useOtp";
import { ZURPhoneNumberForm } from "./ZURPhoneNumberForm";

/**
 * Both callbacks go straight to useOtp, and this component never calls them itself.
 */
interface Props {
  onVerify?: (phone: string) => void;
  /** Hears whether the number is typed, or else the code. */
  onSubmit?: (isEditing: boolean) => void;
  /**
   * Applied to whichever step is on screen, so the caller needn't know which one it is.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * Limits the typing and also opens the button: three digits leave it faded and disabled, the
 * fourth makes it ready. The placeholder of the field spells out the same length by hand and has
 * to change along with it.
 */
const CODE_LENGTH = 4;

/** The number first, then the code that goes to it; nothing once the number is proved. */
export function ZUROtpForm({ onVerify, onSubmit, style }: Props) {
  // This hook and the selector below have to stay above the early returns, because React needs the
  // same hooks in the same order at each render.
  const { state, change, show, sendVerificationCode, submitCode } = useOtp(onVerify, onSubmit);
  const { isLoading, error, code, currentPhoneNumber, resendExpiryTime, remainingAttempts } = state;
  const country = useAppSelector(({ settings }) => settings.country);
  // Comes before the check for editing, so a proved number hides the form whatever the other flags
  // say.
  if (state.isVerified) return null;
  if (state.isEditing) {
    // The number form takes plain strings, so a country without a dial code or an ISO code is
    // passed on as empty text.
    return (
      <ZURPhoneNumberForm
        countryDialCode={country.dialCode ?? ""}
        countryIsoCode={country.code ?? ""}
        isLoading={isLoading}
        error={error}
        onSubmit={(phone) => void sendVerificationCode(phone)}
        style={style}
      />
    );
  }
  // Uses the same function as the first sending, with the number already held in the state. Only
  // the tracked event tells the two apart.
  const resend = () => {
    AnalyticsZAT.track("zur_otp_resend");
    void sendVerificationCode(currentPhoneNumber);
  };
  // The countdown and the resend button exclude each other. While resendExpiryTime is set the
  // timer runs, and its end sets an empty string, which lets the button appear if showSms holds.
  // The time is also the timer's key, so a new one mounts a fresh countdown. Typed text goes
  // through toLatinDigits before it is stored, so the length check and the request see the
  // converted code. The line on attempts is left out at exactly 0.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.form, style]}>
      <ZURText style={styles.text}>{I18n.t("zur_otp_form_desc")}</ZURText>
      {currentPhoneNumber ? (
        <View style={styles.numberRow}>
          <ZURText weight="semibold" style={styles.number}>
            {contactText(currentPhoneNumber)}
          </ZURText>
          <Button
            title={I18n.t("zur_otp_form_change")}
            disabled={isLoading}
            onPress={() => show(true)}
            style={styles.linkPlace}
            textStyle={styles.link}
          />
        </View>
      ) : null}
      <TextInput
        autoFocus
        editable={!isLoading}
        value={code}
        placeholder="0000"
        placeholderTextColor="#5B6170"
        accessibilityLabel={I18n.t("zur_enter_otp_title")}
        maxLength={CODE_LENGTH}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        onChangeText={(text) => change({ code: FormUtils.toLatinDigits(text) })}
        style={[styles.code, !!error && styles.wrongCode]}
      />
      <ZURText accessibilityLiveRegion="polite" style={[styles.error, styles.centred]}>
        {error}
      </ZURText>
      <View style={styles.numberRow}>
        <ZURText style={styles.text}>{I18n.t("zur_otp_form_did_not_receive_pin")}</ZURText>
        {resendExpiryTime ? (
          <Timer
            key={resendExpiryTime}
            expiry={resendExpiryTime}
            digitsOnly
            disableDays
            disableHours
            disableMinutes
            onExpire={() => change({ resendExpiryTime: "" })}
            textStyle={styles.link}
          />
        ) : null}
        {state.showSms && !resendExpiryTime ? (
          <Button
            title={I18n.t("zur_resend")}
            disabled={isLoading}
            onPress={resend}
            style={styles.linkPlace}
            textStyle={styles.link}
          />
        ) : null}
      </View>
      <View style={styles.footer}>
        {remainingAttempts !== 0 ? (
          <GameHtml
            value={I18n.t("otp_form_attempts_left", { count: remainingAttempts })}
            style={styles.attempts}
          />
        ) : null}
        <PrimaryButton
          title={I18n.t("zur_verify")}
          disabled={code.length < CODE_LENGTH || isLoading}
          isLoading={isLoading}
          onPress={() => void submitCode()}
          style={[styles.button, code.length < CODE_LENGTH && styles.disabledButton]}
          textStyle={styles.buttonText}
        />
      </View>
    </ScrollView>
  );
}
