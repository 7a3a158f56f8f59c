/*
 * Shows the email verification form in a modal with a header of its own, and resumes the
 * interrupted action once the code is accepted. The form sits inside `OfCustomer`, so a guest sees
 * a sign-in prompt instead. Success runs from the form through `goOn`, which closes the modal
 * first and then calls `onVerify`, while the close button only closes.
 */
import { Keyboard, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { EmptyView } from "../../kit/EmptyView";
import { Image } from "../../kit/Image";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { contactText } from "../../utils/contactText";
import { EmailVerification } from "../EmailVerification";
import { OfCustomer } from "../OfCustomer";

/**
 * Both ways of opening the screen are valid: without `onVerify`, a correct code just closes the
 * modal.
 */
export interface EmailVerificationScreenProps extends ScreenProps {
  /** What was interrupted goes on with this. */
  onVerify?: () => void;
}

export const EmailVerificationScreen: ScreenComponent = (props: EmailVerificationScreenProps) => {
  const { navigator, onVerify } = props;
  /** Who has signed up by phone may have no address: the code goes to the number then. */
  const contact = useAppSelector(({ customer }) => customer.email || customer.primaryPhoneNumber);
  // Returns the promise of the dismissal so that `goOn` can wait for it.
  const close = () => {
    Keyboard.dismiss();
    return navigator.dismissModal();
  };
  // Waits until the modal is gone, so what `onVerify` opens doesn't meet a dismissal still under
  // way. A failed dismissal is swallowed, because the code was already accepted and the
  // interrupted action should still go on.
  const goOn = async () => {
    await close().catch(() => undefined);
    if (typeof onVerify === "function") onVerify();
  };
  // Mounting the form sends a code, so its place inside `OfCustomer` matters: with no owner known
  // it isn't mounted and nothing is sent. A different owner id remounts it, which sends a new
  // code.
  return (
    <ScreenView offsetHeader="statusbar">
      <View style={styles.header}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t("otp_verification")}
        </Text>
        <Touchable accessibilityLabel={I18n.t("close")} onPress={() => void close()} style={styles.close}>
          <Image source={ThemeManager.icons.closeModal()} style={styles.icon} />
        </Touchable>
      </View>
      <OfCustomer
        navigator={navigator}
        renderGuest={(signIn) => <EmptyView type="SIGN_IN_REQUIRED" buttonAction={signIn} />}
      >
        <ScrollView offsetHeader="none" isKeyboardAware bounces={false} keyboardShouldPersistTaps="handled">
          <EmailVerification
            description={I18n.t("email_otp_form_description", { email: contactText(contact) })}
            onVerify={() => void goOn()}
          />
        </ScrollView>
      </OfCustomer>
    </ScreenView>
  );
};

// The native bar is hidden because the screen draws its own title and close button.
EmailVerificationScreen.options = () => ({
  topBar: { visible: false, height: 0 },
  bottomTabs: { visible: false, drawBehind: true },
});

/**
 * The close button is positioned absolutely so that the title stays centred across the full width.
 * Its top of 6 and height of 44 leave 6 below it in the 56 high header.
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", justifyContent: "center", minHeight: 56 },
  title: { fontSize: 17, fontWeight: "bold" },
  close: {
    position: "absolute",
    end: 4,
    top: 6,
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
  },
  icon: { width: 20, height: 20 },
});
