/*
 * Shows a short explanation with up to two buttons, one leading on and one backing out, each drawn
 * only if its text is given. Content comes from modal, while the remaining props settle how the
 * sheet looks, whether it can be dismissed, and what the buttons do besides closing. Both buttons
 * close through the same ref. The opener hears of a press through onPress or onSkip, and of the
 * sheet's leaving through onDismiss, which is handed to the Overlay.
 */
import { useRef } from "react";
import { type ImageStyle, type StyleProp, View } from "react-native";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image, type ImageSource } from "../../../../src/kit/Image";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { presentTexts } from "../../../../src/utils/presentTexts";
import type { InstantTooltip } from "../../cart/InstantCartData";
import { followLink } from "../../followLink";

export interface InstantTooltipScreenProps extends ScreenProps {
  /**
   * An icon can come as an address in icon or as a local source from iconFunction; if both are
   * set, both are drawn, the local one first.
   */
  modal?: InstantTooltip & { iconFunction?: () => ImageSource };
  /** Off where one of the buttons has to be pressed. */
  canBeClosed?: boolean;
  isPopup?: boolean;
  isCenterAligned?: boolean;
  /** The address behind the button is a link to follow. */
  ctaIsDeeplink?: boolean;
  iconStyle?: StyleProp<ImageStyle>;
  onPress?: () => void;
  onSkip?: () => void;
  /** It has left, whatever closed it. */
  onDismiss?: () => void;
  screenTabIndex?: number;
}

/** Explains something, with a way on and a way back. */
export function InstantTooltipScreen(props: InstantTooltipScreenProps) {
  // With canBeClosed false the Overlay is told so and its close button is hidden, which leaves the
  // buttons below as the way out. Such a modal therefore needs a ctaText or a skipText.
  const { navigator, modal = {}, canBeClosed = true, isPopup, isCenterAligned, iconStyle } = props;
  // Links are followed unless the opener says otherwise. With ctaIsDeeplink false, ctaUrl still
  // has to be set for onPress to be called, and acting on it is up to the opener.
  const { ctaIsDeeplink = true, onPress, onSkip, onDismiss, screenTabIndex } = props;
  const { icon, iconFunction, title, titleColor, subtitle, points, ctaText, ctaUrl, skipText } = modal;
  const sheet = useRef<OverlayHandle>(null);
  // Applied to title and subtitle; the points keep their own alignment.
  const centred = isCenterAligned && styles.centred;
  const close = () => sheet.current?.close(true);
  // For ctaUrl "/page/vip" this closes the sheet, calls onPress and then follows the link.
  const goOn = () => {
    close();
    // A button without an address merely closes the sheet: onPress is skipped as well, not just
    // the link.
    if (!ctaUrl) return;
    onPress?.();
    if (ctaIsDeeplink) void followLink(ctaUrl, screenTabIndex);
  };
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      isPopup={isPopup}
      canBeClosed={canBeClosed}
      hideCloseButton={!canBeClosed}
      onDismiss={onDismiss}
    >
      {() => (
        <View style={styles.content}>
          {iconFunction ? (
            <Image source={iconFunction()} resizeMode="contain" style={[styles.icon, iconStyle]} />
          ) : null}
          {icon ? (
            <Image source={{ uri: icon }} resizeMode="contain" style={[styles.icon, iconStyle]} />
          ) : null}
          {title ? (
            <Text
              allowFontScaling
              accessibilityRole="header"
              style={[styles.title, titleColor ? { color: titleColor } : null, centred]}
            >
              {title}
            </Text>
          ) : null}
          {subtitle ? <HtmlView value={subtitle} stylesheet={{ p: [styles.text, centred] }} /> : null}
          {presentTexts(points).map((point) => (
            <HtmlView key={point} value={point} stylesheet={{ p: styles.text }} />
          ))}
          {ctaText ? <PrimaryButton title={ctaText} onPress={goOn} style={styles.button} /> : null}
          {skipText ? (
            <PrimaryButton
              isOutlined
              title={skipText}
              onPress={() => {
                // Told before the sheet closes, the reverse of the order in goOn, so onSkip runs
                // ahead of any onDismiss that the closing sets off.
                onSkip?.();
                close();
              }}
              style={[styles.button, styles.skip]}
              textStyle={styles.skipText}
            />
          ) : null}
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: 12,
    paddingTop: 24,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 16",
  },
  icon: { height: 30 },
  title: { fontSize: "$instantHeading", fontWeight: "bold", color: "$instantCTAColor" },
  centred: { textAlign: "center" },
  text: { fontSize: 16, lineHeight: 23, color: "$instantCTAColor" },
  button: { minHeight: 48, borderRadius: 10 },
  skip: { borderColor: "$instantCTAColor" },
  skipText: { color: "$instantCTAColor" },
});
