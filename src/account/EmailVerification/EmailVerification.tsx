/*
 * Requests a one-time code as soon as the form mounts, then checks the digits the customer types
 * against the service. `send` and `verify` share `busyWith` and `error`: the first decides which
 * button shows a spinner, the second holds the text of the latest failure. After each request the
 * component asks `isHere` before it touches state or calls `onVerify`, because the form may have
 * been closed in the meantime. A successful check leaves through `onVerify`, while a failed one
 * stays in the form with its error shown.
 */
import { useCallback, useEffect, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { I18n } from "../../i18n/I18n";
import { FieldError } from "../../kit/FieldError";
import { FormUtils } from "../../kit/FormUtils";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { DeviceVerificationService } from "../../payment/DeviceVerificationService";
import { StyleSheet } from "../../theme/StyleSheet";
import { useIsHere } from "../../utils/useIsHere";
import { ResendButton } from "../ResendButton";

export interface EmailVerificationProps {
  description: string;
  /** The code was right. */
  onVerify: () => void;
  /**
   * Applied after the container style, so its values win over the defaults.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * Milliseconds that a resend stays locked, counted from the moment a send has succeeded.
 */
const RESEND_LOCK = 30_000;

/** Proves that the customer reads the account's mail, by a code that goes there. */
export function EmailVerification({ description, onVerify, style }: EmailVerificationProps) {
  const [code, setCode] = useState("");
  const [error, setError] = useState("");
  const [lockedUntil, setLockedUntil] = useState("");
  // One value for both requests. `verify` refuses to start while it is set, so a code can't be
  // checked while another is being sent, nor twice at once.
  const [busyWith, setBusyWith] = useState<"sending" | "verifying">();
  const isHere = useIsHere();

  // Serves both the first send and the resend button. It is memoised on `isHere`, so the effect
  // below sends again only if that function changes.
  const send = useCallback(async () => {
    setBusyWith("sending");
    setError("");
    try {
      await DeviceVerificationService.sendVerificationCode();
      // A send that succeeds at 12:00:00 locks until 12:00:30, stored as ISO text. After a failed
      // send the previous value stands, so no new wait begins.
      if (isHere()) setLockedUntil(new Date(Date.now() + RESEND_LOCK).toISOString());
    } catch (failure) {
      if (isHere()) setError(getDefaultApiError(failure));
    }
    if (isHere()) setBusyWith(undefined);
  }, [isHere]);

  // `void` drops the promise, since React would take a returned value for a cleanup function.
  useEffect(() => void send(), [send]);

  const verify = async () => {
    if (busyWith || !code) return;
    setBusyWith("verifying");
    setError("");
    try {
      await DeviceVerificationService.verifyEmail({ otp: code });
    } catch (failure) {
      if (!isHere()) return;
      setError(getDefaultApiError(failure));
      setBusyWith(undefined);
      return;
    }
    // Whoever closed the form has given up what it was for.
    if (isHere()) onVerify();
  };

  return (
    <View style={[styles.container, style]}>
      <View>
        <Text allowFontScaling style={styles.text}>
          {description}
        </Text>
        <TextInput
          accessibilityLabel={I18n.t("otp_code")}
          aria-invalid={error ? true : undefined}
          autoComplete="one-time-code"
          autoFocus
          keyboardType="number-pad"
          maxLength={8}
          value={code}
          onChangeText={(text) => {
            setError("");
            // Digits of other scripts must be converted first, because `\D` removes everything
            // except 0-9. Spaces and dashes go too: "12-34" becomes "1234".
            setCode(FormUtils.toLatinDigits(text).replace(/\D/g, ""));
          }}
          onSubmitEditing={() => void verify()}
          style={[styles.code, !!error && styles.wrongCode]}
        />
        <FieldError error={error} style={styles.error} textStyle={styles.errorText} />
      </View>
      <View>
        <PrimaryButton
          title={I18n.t("phone_verify")}
          onPress={() => void verify()}
          disabled={code.length < 4}
          isLoading={busyWith === "verifying"}
          style={styles.button}
        />
        <ResendButton
          lockedUntil={lockedUntil}
          title={I18n.t("code_resend")}
          onPress={() => void send()}
          isLoading={busyWith === "sending"}
        />
      </View>
    </View>
  );
}

/**
 * Only the bottom border has a width, so `wrongCode` recolours just the underline. It has to
 * follow `code` in the style array to win.
 */
const styles = StyleSheet.create({
  container: {
    minHeight: 200,
    justifyContent: "space-between",
    padding: "$edgeSpacing",
    backgroundColor: "$whiteColor",
  },
  text: { fontSize: 15, lineHeight: 22, textAlign: "center", color: "$steelColor" },
  code: {
    alignSelf: "center",
    width: 220,
    height: 52,
    marginTop: 16,
    borderBottomWidth: 2,
    borderColor: "$zarnGrey3",
    textAlign: "center",
    fontSize: 24,
    fontWeight: "bold",
    letterSpacing: 10,
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  wrongCode: { borderColor: "$redColor" },
  error: { minHeight: 36, paddingTop: 8 },
  errorText: { fontSize: 14, lineHeight: 20, textAlign: "center", color: "$redColor" },
  button: { borderRadius: 12 },
});
