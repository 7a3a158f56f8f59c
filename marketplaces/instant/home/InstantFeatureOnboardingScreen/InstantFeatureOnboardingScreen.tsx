/*
 * Shows a popup about something new, with as much of title, picture, text and link as its data
 * has. Both buttons close it through the overlay's handle; the one with a link also reports the
 * click and passes the link to the deep-link handler. The overlay gets onDismiss directly, so the
 * opener hears of the leaving without either button calling it.
 */
import { useEffect, useRef } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { StaticImage } from "../../../../src/kit/StaticImage";
import { Text } from "../../../../src/kit/Text";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { InstantOnboarding } from "../../config/InstantConfigService";

export interface InstantFeatureOnboardingScreenProps extends ScreenProps {
  onboardingKey: string;
  /**
   * The config may lack a popUp, so whoever opens this screen has to check for one first.
   */
  popUp: NonNullable<InstantOnboarding["popUp"]>;
  /** It has left, whatever closed it. */
  onDismiss?: () => void;
}

/** Introduces what is new in the shop. */
export function InstantFeatureOnboardingScreen(props: InstantFeatureOnboardingScreenProps) {
  const { navigator, onboardingKey: oc, popUp, onDismiss, screenTabIndex: tab } = props;
  const { title, imageUrl, desc, ctaText, ctaUrl, closeText } = popUp;
  // Null until the overlay has mounted, and close does nothing then.
  const sheet = useRef<OverlayHandle>(null);
  const close = () => sheet.current?.close(true);
  // Reported once on mounting, and again only if the key changes; other renders don't count as a
  // new impression.
  useEffect(() => AnalyticsZAT.track("onboarding_impression", { oc }), [oc]);

  // The click is reported first, then the closing begins, and the link is handled without waiting
  // for its end. The tab passed along is the screenTabIndex this popup was given.
  const follow = (link: string) => {
    AnalyticsZAT.track("onboarding_click", { oc });
    close();
    EventEmitter.handleDeepLink({ link, payload: "inAppDeepLink", tab });
  };
  // A link without a text, or a text without a link, gives no second button. The JSX tests both
  // strings again because a value made with Boolean() doesn't tell TypeScript that ctaUrl is a
  // string.
  const hasWayOn = Boolean(ctaUrl && ctaText);
  // An empty closeText falls back to the app's own wording. The picture is as wide as the screen
  // less 92, so 298 on a screen 390 wide. The closing button is filled when it stands alone and
  // outlined when there is a link to follow.
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      isPopup
      hideCloseButton
      animationArbitraryHeight={600}
      onDismiss={onDismiss}
    >
      {() => (
        <View style={styles.content}>
          {title ? (
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
          ) : null}
          {imageUrl ? (
            <StaticImage isCurved url={imageUrl} width={ThemeManager.metrics.screenWidth() - 92} />
          ) : null}
          {desc ? <HtmlView value={desc} stylesheet={{ p: styles.text }} /> : null}
          <View style={styles.buttons}>
            {ctaUrl && ctaText ? (
              <PrimaryButton title={ctaText} onPress={() => follow(ctaUrl)} style={styles.button} />
            ) : null}
            <PrimaryButton
              isOutlined={hasWayOn}
              title={closeText || I18n.t("instant_got_it")}
              onPress={close}
              style={hasWayOn ? styles.outlined : styles.button}
              textStyle={hasWayOn && styles.outlinedText}
            />
          </View>
        </View>
      )}
    </Overlay>
  );
}

/**
 * button and outlined share height and radius, so the two match in size when both are shown.
 */
const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 14, padding: 20 },
  title: { textAlign: "center", fontSize: 20, fontWeight: "bold", color: "$instantCTAColor" },
  text: { textAlign: "center", fontSize: 14, lineHeight: 20, color: "$instantGrayColor" },
  buttons: { gap: 10, alignSelf: "stretch" },
  button: { minHeight: 48, borderRadius: 10, backgroundColor: "$instantCTAColor" },
  outlined: { minHeight: 48, borderRadius: 10, borderColor: "$instantCTAColor" },
  outlinedText: { color: "$instantCTAColor" },
});
