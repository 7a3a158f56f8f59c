/*
 * Shows a sheet that points out the safer way to sign in and lets the customer continue with a
 * password all the same. Opening and continuing are each reported to analytics. Continuing calls
 * `onConfirm` and then closes the sheet through its handle, whereas closing it in another way
 * doesn't reach `onConfirm` from here.
 */
import { useEffect, useRef } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface PasswordDisclaimerScreenProps extends ScreenProps {
  /**
   * Optional: without it the button still reports the touch and closes the sheet.
   */
  onConfirm?: () => void;
}

/**
 * Shared by both events so that they carry the same properties and can be compared.
 */
const origin = { signin_version: "v2", login_type: "sign_in" };

/** Before the customer signs in with a password: a code is safer. */
export function PasswordDisclaimerScreen({ navigator, onConfirm }: PasswordDisclaimerScreenProps) {
  // The sheet is closed through this handle, and it is null until the overlay has mounted.
  const sheet = useRef<OverlayHandle>(null);
  useEffect(() => AnalyticsZAT.track("otp_security_screen", origin), []);

  // `onConfirm` runs before the closing starts and isn't awaited. Should it have removed the sheet
  // already, `?.` makes the close a no-op.
  const confirm = () => {
    AnalyticsZAT.track("otp_security_continue", origin);
    onConfirm?.();
    sheet.current?.close();
  };
  return (
    <Overlay ref={sheet} navigator={navigator} contentContainerStyle={styles.card}>
      {() => (
        <>
          <Image source={ThemeManager.images.loginSecurity()} resizeMode="contain" style={styles.picture} />
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("password_disclaimer_title")}
          </Text>
          <Text allowFontScaling style={styles.message}>
            {I18n.t("password_disclaimer_message")}
          </Text>
          <Button
            title={I18n.t("continue_with_password").toUpperCase()}
            onPress={confirm}
            style={styles.button}
            textStyle={styles.buttonText}
          />
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 16,
    paddingHorizontal: 37,
    paddingTop: 40,
    // A function, so the safe area is asked about when the style is resolved and not while the
    // module loads. A device that requires it gets the safe area's spacing, others the usual edge
    // spacing.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
    backgroundColor: "$whiteColor",
  },
  picture: { alignSelf: "center", width: 162, height: 130, marginBottom: 24 },
  title: { marginBottom: 8, textAlign: "center", fontSize: 32, fontWeight: "bold" },
  message: {
    marginBottom: 48,
    textAlign: "center",
    fontSize: 16,
    lineHeight: 24,
    color: "$charcoalGreyColor",
  },
  button: { minHeight: 48, borderRadius: 8, backgroundColor: "$blueColor" },
  buttonText: { textAlign: "center", fontSize: 14, fontWeight: "bold", color: "$whiteColor" },
});
