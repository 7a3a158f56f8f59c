/*
 * Loads the referral programme and lays it out as one scrolling page: header, code, steps, earned
 * credits and questions. Each part gets its own piece of the answer and copes with a missing one,
 * so the server decides what appears. This component keeps the one state the parts share with the
 * page, whether the code has just been copied: CodeCard sets it, and the toast clears it when it
 * hides.
 */
import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { useRecord } from "../../../../src/api/useRecord";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Toast } from "../../../../src/kit/Toast";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { OfInstantCustomer } from "../../OfInstantCustomer";
import { BackArrow } from "../BackArrow";
import { BackButton } from "../BackButton";
import { type InstantReferralDetails, InstantReferralsService } from "../InstantReferralsService";
import { CodeCard } from "./CodeCard";
import { EarnedCredits } from "./EarnedCredits";
import { Questions } from "./Questions";
import { Steps } from "./Steps";

/** Invites the customer to bring friends. */
export const InstantReferralScreen: ScreenComponent = ({ navigator }: ScreenProps) => (
  <OfInstantCustomer navigator={navigator} onClose={() => void navigator.pop()} isPushed>
    <Invitation navigator={navigator} />
  </OfInstantCustomer>
);

// The page is drawn behind a transparent status bar, so its own ground shows there, under light
// signs.
InstantReferralScreen.options = () => ({
  statusBar: { style: "light", drawBehind: true, backgroundColor: "transparent" },
});

/**
 * Kept apart from the screen so that loading and tracking start when OfInstantCustomer renders its
 * children.
 */
function Invitation({ navigator }: Pick<ScreenProps, "navigator">) {
  // The service function is handed over uncalled, so that useRecord can run it for the first load
  // and again on retry.
  const { data, screenState, message, load } = useRecord(InstantReferralsService.getReferralDetails, "");
  // Copying again while the toast is up sets true once more, which changes nothing; a new toast
  // needs onHide to have run first.
  const [isCopied, setCopied] = useState(false);
  // The empty list of dependencies ties this to mounting: the visit is tracked even if the request
  // fails, and a retry doesn't track it again.
  useEffect(() => AnalyticsZAT.trackPage("referrals"), []);
  // Undefined before the answer, after a failure, or when the server names no colour; the page
  // then keeps the ground from its styles.
  const ground = data?.referralHeader?.bgColor;
  // The colour goes on the outermost View, so it also lies behind the back arrow and the status
  // bar. The toast is a sibling of FeedbackView, outside the ScrollView, and so doesn't scroll
  // away with the code.
  return (
    <View style={[styles.page, ground ? { backgroundColor: ground } : null]}>
      <FeedbackView
        state={screenState}
        offsetHeader="statusbar"
        errorView={{
          message,
          buttonText: I18n.t("retry"),
          buttonAction: () => void load(),
          // The error view replaces the page along with its back arrow, so it needs a way back of
          // its own.
          renderChildren: () => <BackButton navigator={navigator} />,
        }}
      >
        {() =>
          data ? (
            <>
              <BackArrow navigator={navigator} colour={data.referralHeader?.titleColor} />
              <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
                <Header {...data.referralHeader} />
                <CodeCard code={data.referralCodeComponent} onCopy={() => setCopied(true)} />
                <Steps {...data.referralStepsComponent} />
                <EarnedCredits
                  {...data.earnedCreditsComponent}
                  navigator={navigator}
                  canWarn={data.showNotificationsDisabledMsg === true}
                />
                <Questions {...data.faqComponent} />
              </ScrollView>
            </>
          ) : null
        }
      </FeedbackView>
      {isCopied ? (
        <Toast
          message={I18n.t("instant_referral_code_copied")}
          renderLeft={() => null}
          onHide={() => setCopied(false)}
          messageStyle={styles.toast}
        />
      ) : null}
    </View>
  );
}

/**
 * Each piece is drawn if it is there. A colour from the server comes after the style's own in the
 * array and therefore wins; without one the style's colour stands.
 */
function Header(props: InstantReferralDetails["referralHeader"]) {
  // The type is that of an optional field and so allows undefined, which can't be destructured
  // without the fallback.
  const { imageUrl, title, titleColor, subtitle, subtitleColor } = props ?? {};
  return (
    <View style={styles.header}>
      {imageUrl ? <Image source={{ uri: imageUrl }} resizeMode="contain" style={styles.picture} /> : null}
      {title ? (
        <Text
          allowFontScaling
          accessibilityRole="header"
          style={[styles.title, titleColor ? { color: titleColor } : null]}
        >
          {title}
        </Text>
      ) : null}
      {subtitle ? (
        <Text allowFontScaling style={[styles.subtitle, subtitleColor ? { color: subtitleColor } : null]}>
          {subtitle}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The bottom padding is a small sum for the app's StyleSheet to work out: with a safe area of 34
 * it comes to 58, which keeps the last question clear of the screen's edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$instantScreensBGColor" },
  content: { gap: 16, paddingHorizontal: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 24" },
  header: { alignItems: "center", gap: 8 },
  toast: { textAlign: "center" },
  picture: { width: "100%", height: 150 },
  title: { textAlign: "center", fontSize: 24, lineHeight: 30, fontWeight: "bold", color: "$instantCTAColor" },
  subtitle: { textAlign: "center", fontSize: 15, lineHeight: 21, color: "$instantGrayColor" },
});
