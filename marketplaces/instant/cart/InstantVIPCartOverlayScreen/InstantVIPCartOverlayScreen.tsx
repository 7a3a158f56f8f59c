/*
 * Shows an offer in an overlay, built from the details that the caller passes in, and reports how
 * the customer reacts to it. An impression is tracked once on mount, and a press on either button
 * is tracked as a click with its own `ac`. Both buttons leave through the same closing step, which
 * tells the caller before the sheet goes. Only the main button may then follow a link.
 */
import { useEffect, useRef } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { InstantInterception } from "../InstantCartData";

export interface InstantVIPCartOverlayScreenProps extends ScreenProps {
  /**
   * Null or missing details are allowed: the parts are then undefined, and the overlay opens
   * without a title, text or buttons.
   */
  modalDetails?: InstantInterception | null;
  orderSubtotal?: number;
  /**
   * This goes to the `Overlay` and is also called by the buttons, so it has to bear being called
   * more than once for one showing.
   */
  onDismiss?: () => void;
  screenTabIndex?: number;
}

/** Puts the membership before who is about to pay for a delivery. */
export function InstantVIPCartOverlayScreen(props: InstantVIPCartOverlayScreenProps) {
  const { navigator, modalDetails, orderSubtotal, onDismiss, screenTabIndex } = props;
  const { icon, title, text, ctaTitle, ctaSubtitle, skipText, ctaUrl, interventionCode } = modalDetails ?? {};
  const sheet = useRef<OverlayHandle>(null);
  // The impression and both clicks share these fields, so that they can be matched with each
  // other; the clicks only add `ac`.
  const event = { lc: "cart", t: "zarnone", tot: orderSubtotal, ivc: interventionCode };
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is seen once
  useEffect(() => AnalyticsZAT.track("interv_impression", event), []);

  // The caller hears of it first, so its own state is released even where the ref holds no sheet
  // to close.
  const close = () => {
    onDismiss?.();
    sheet.current?.close();
  };
  // The overlay is told to close before the link is handled, so that it doesn't stay over the
  // screen the link leads to. Without a `ctaUrl` the press still counts as a click, and does no
  // more than close.
  const goOn = () => {
    close();
    AnalyticsZAT.track("interv_click", { ...event, ac: "cta" });
    if (ctaUrl) {
      EventEmitter.handleDeepLink({ link: ctaUrl, payload: "inAppDeepLink", tab: screenTabIndex });
    }
  };
  const skip = () => {
    AnalyticsZAT.track("interv_click", { ...event, ac: "skip" });
    close();
  };
  return (
    <Overlay ref={sheet} navigator={navigator} onDismiss={onDismiss}>
      {() => (
        <View style={styles.content}>
          {icon ? <Image source={{ uri: icon }} resizeMode="contain" style={styles.logo} /> : null}
          {title ? (
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
          ) : null}
          {text ? <HtmlView value={text} stylesheet={{ p: styles.text }} /> : null}
          {ctaTitle || ctaSubtitle ? (
            <Touchable accessibilityLabel={undefined} onPress={goOn} style={styles.cta}>
              <Text style={[styles.ctaText, styles.ctaTitle]}>{ctaTitle}</Text>
              {ctaSubtitle ? <Text style={styles.ctaText}>{ctaSubtitle}</Text> : null}
            </Touchable>
          ) : null}
          {skipText ? <PrimaryButton isOutlined title={skipText} onPress={skip} style={styles.skip} /> : null}
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: 14,
    paddingTop: 24,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 16",
  },
  logo: { width: 106, height: 30 },
  title: { fontSize: 22, fontWeight: "bold", color: "$instantCTAColor" },
  text: { fontSize: 15, lineHeight: 22, color: "$instantCTAColor" },
  cta: {
    minHeight: 54,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: "$instantPrimaryColor",
  },
  ctaText: { fontSize: 13, color: "$whiteColor" },
  ctaTitle: { fontSize: 16, fontWeight: "bold" },
  skip: { minHeight: 48, borderRadius: 10 },
});
