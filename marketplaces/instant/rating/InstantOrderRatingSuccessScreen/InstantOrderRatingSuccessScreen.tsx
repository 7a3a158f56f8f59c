/*
 * Thanks the customer in an overlay that can close by its button, after a number of seconds, or by
 * the overlay's own means. The button may also follow a link. Whichever way it ends, onLeave hangs
 * on the unmount and not on a particular way of closing, so no path has to report it separately.
 */
import { useEffect, useEffectEvent } from "react";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { Image } from "../../../../src/kit/Image";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { sheetStyles } from "../../orders/sheetStyles";
import type { InstantOrderRatingSuccessConfig } from "../InstantOrderRatingData";

export interface InstantOrderRatingSuccessScreenProps extends ScreenProps {
  overlayConfig: InstantOrderRatingSuccessConfig;
  orderNumber: string;
  screenTabIndex?: number;
  /** It has gone, whatever closed it. */
  onLeave?: () => void;
}

/** Thanks for a rating, and may lead on. */
export function InstantOrderRatingSuccessScreen(props: InstantOrderRatingSuccessScreenProps) {
  const { navigator, overlayConfig, orderNumber, screenTabIndex, onLeave } = props;
  const { icon, title, subtitle, ctaText, cta, closeAfterSeconds = 0 } = overlayConfig;
  const { sheet, close } = useSheet();

  // Lets the timer call the newest close without making it a dependency. Otherwise a render with a
  // new function would start the countdown afresh.
  const closeByItself = useEffectEvent(close);
  useEffect(() => {
    // Absent and 0 both mean no timer, so the overlay stays.
    if (!closeAfterSeconds) return undefined;
    // Turns seconds into milliseconds: 4 becomes 4000. The cleanup stops the timer when the
    // overlay is closed earlier.
    const timer = setTimeout(() => closeByItself(), closeAfterSeconds * 1000);
    return () => clearTimeout(timer);
  }, [closeAfterSeconds]);
  const leave = useEffectEvent(() => onLeave?.());
  // With no dependencies the cleanup runs on unmount alone, and the effect event makes it call the
  // latest onLeave rather than the first.
  useEffect(() => () => leave(), []);

  const goOn = () => {
    // Closes first, so the overlay isn't left over the screen the link opens. Without a link the
    // button does nothing more, and no event is tracked.
    close();
    if (!cta) return;
    AnalyticsZAT.track("start_tip_rating", { oid: orderNumber });
    EventEmitter.handleDeepLink({ payload: "inAppDeepLink", link: cta, tab: screenTabIndex });
  };
  return (
    <Overlay {...sheet} navigator={navigator} contentContainerStyle={[sheetStyles.content, styles.centred]}>
      {() => (
        <>
          {icon ? <Image source={{ uri: icon }} resizeMode="contain" style={styles.icon} /> : null}
          {title ? (
            <Text allowFontScaling accessibilityRole="header" style={[sheetStyles.heading, styles.text]}>
              {title}
            </Text>
          ) : null}
          {subtitle ? (
            <Text allowFontScaling style={[sheetStyles.text, styles.text]}>
              {subtitle}
            </Text>
          ) : null}
          {ctaText ? (
            <PrimaryButton title={ctaText} onPress={goOn} style={[sheetStyles.button, styles.wide]} />
          ) : null}
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: "center" },
  icon: { width: 50, height: 50 },
  text: { textAlign: "center" },
  wide: { alignSelf: "stretch" },
});
