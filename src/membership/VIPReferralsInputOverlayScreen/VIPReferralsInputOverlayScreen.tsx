/*
 * Presents the sheet in which a customer enters a friend's code. The referral hook loads the
 * page's texts, checks the code and keeps the verdict; this component lays the texts out around
 * the field and passes the hook's result down to it. The button at the bottom records how things
 * stand and closes the sheet.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { FeedbackView } from "../../kit/FeedbackView";
import { Overlay, useSheet } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { ScreenState } from "../../store/states";
import { StyleSheet } from "../../theme/StyleSheet";
import { Logo } from "../Logo";
import { styles as shared } from "../styles";
import { TouchpointButton } from "../TouchpointButton";
import { ReferralField } from "./ReferralField";
import { useReferralCode } from "./useReferralCode";

export interface VIPReferralsInputOverlayScreenProps extends ScreenProps {
  /**
   * Checked with the server while the sheet loads. If absent or empty, the field starts blank and
   * no check is made.
   */
  prefilledReferralCode?: string;
}

/** Takes a friend's code, which makes the membership cheaper. */
export function VIPReferralsInputOverlayScreen(props: VIPReferralsInputOverlayScreenProps) {
  const { navigator, prefilledReferralCode } = props;
  // The single source for both the sheet and the field. Calling the hook a second time further
  // down would give the field a code and verdict of its own.
  const field = useReferralCode(prefilledReferralCode);
  const { page, screenState, errorView, code, isValid } = field;
  const { sheet, close } = useSheet();
  // Neither checks nor stores the code, since the hook stores it as soon as the server accepts it.
  // A code typed but not applied is therefore just left behind.
  const goOn = () => {
    // No verdict counts as "invalid" too, so that status also covers an empty field and a code
    // that was not applied.
    const status = isValid === true ? "successful" : "invalid";
    AnalyticsZAT.track("zarnone_referralcode_continue", { code, status, version: "v2" });
    close();
  };
  return (
    <Overlay {...sheet} navigator={navigator} shouldHandleKeyboard contentContainerStyle={shared.sheet}>
      {() => (
        <FeedbackView
          state={screenState}
          errorView={errorView}
          offsetHeader="none"
          style={screenState === ScreenState.ERROR ? shared.sheetFailure : shared.sheetBody}
        >
          {() => (
            <View style={shared.sheetContent}>
              <Logo style={styles.logo} />
              <Text allowFontScaling accessibilityRole="header" style={shared.sheetTitle}>
                {page?.title}
              </Text>
              {page?.subTitle ? (
                <Text allowFontScaling style={shared.sheetText}>
                  {page.subTitle}
                </Text>
              ) : null}
              {page?.benefitsMessage ? (
                <Text allowFontScaling style={styles.benefits}>
                  {page.benefitsMessage}
                </Text>
              ) : null}
              <ReferralField {...field} />
              {page?.button ? <TouchpointButton button={page.button} onPress={goOn} /> : null}
            </View>
          )}
        </FeedbackView>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  logo: { alignSelf: "center", width: 143, height: 40 },
  benefits: {
    textAlign: "center",
    fontSize: 20,
    lineHeight: 26,
    fontWeight: "bold",
    color: "$greenColor",
  },
});
