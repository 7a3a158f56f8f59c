/*
 * Shows a short animation with the coupon's title and subtitle in a popup that closes by itself. A
 * timer started on mount and a tap on the content both end in the same close call on the overlay's
 * ref, whichever comes first.
 */
import { useEffect, useRef } from "react";
import { Pressable } from "react-native";
import { platform } from "../../../../platform";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { InstantCouponSuccess } from "../InstantCartData";

export type InstantCouponSuccessScreenProps = ScreenProps & InstantCouponSuccess;

/** Celebrates a coupon for a moment. */
export function InstantCouponSuccessScreen(props: InstantCouponSuccessScreenProps) {
  // The 2000 ms stand in for undefined only. A null would be kept, and setTimeout would treat it
  // as 0, which is why applyCoupon strips nulls from the report.
  const { navigator, title, subtitle, durationMs = 2000 } = props;
  const popup = useRef<OverlayHandle>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it has one time
  useEffect(() => {
    // The ref is read when the timer fires, not when it is set, and may be empty by then. The
    // cleanup stops the timer if the popup goes earlier, for instance after a tap.
    const timer = setTimeout(() => popup.current?.close(), durationMs);
    return () => clearTimeout(timer);
  }, []);
  const { VectorAnimation } = platform.views;
  return (
    <Overlay ref={popup} navigator={navigator} isPopup hideCloseButton accessibilityLabel={title}>
      {() => (
        <Pressable onPress={() => popup.current?.close()} style={styles.content}>
          <VectorAnimation
            source={ThemeManager.images.aInstantCouponSuccess()}
            autoPlay
            loop={false}
            style={styles.picture}
          />
          <Text allowFontScaling style={styles.title}>
            {title}
          </Text>
          {subtitle ? (
            <Text allowFontScaling style={styles.text}>
              {subtitle}
            </Text>
          ) : null}
        </Pressable>
      )}
    </Overlay>
  );
}

/**
 * The picture is square and a fifth of the screen's width: 80 by 80 on a screen 400 wide.
 */
const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 10, padding: 24 },
  picture: { width: "$screenWidth / 5", aspectRatio: 1 },
  title: { textAlign: "center", fontSize: 18, fontWeight: "bold", color: "$instantCTAColor" },
  text: { textAlign: "center", fontSize: 14, color: "$instantGrayColor" },
});
