import { useState } from "react";
import { I18n } from "../../i18n/I18n";
import { ScreenView } from "../../kit/ScreenView";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { colours } from "../shell/colours";
import { ZURPageHeader } from "../shell/ZURPageHeader";
import { ZURUtil } from "../ZURUtil";
import { ZUROtpForm } from "./ZUROtpForm";

export interface ZURPhoneVerificationScreenProps extends ScreenProps {
  /** Gets the number that is now proved, and leaves the screen. */
  onVerify?: (phone: string) => void;
}

/** Proves a phone number for the game. */
export function ZURPhoneVerificationScreen({ navigator, onVerify }: ZURPhoneVerificationScreenProps) {
  const [isEditing, setEditing] = useState(true);
  return (
    <ScreenView offsetHeader="none" isKeyboardAware style={styles.screen}>
      <ZURPageHeader
        title={I18n.t(isEditing ? "zur_verify_phone_number_title" : "zur_enter_otp_title")}
        onBackPress={() => void navigator.pop()}
        style={styles.header}
      />
      <ZUROtpForm onVerify={onVerify} onSubmit={setEditing} />
    </ScreenView>
  );
}

ZURPhoneVerificationScreen.options = () => ZURUtil.navigationOptions();

const styles = StyleSheet.create({
  screen: { backgroundColor: colours.page },
  header: { marginTop: "$statusBarHeightValue + 8" },
});
