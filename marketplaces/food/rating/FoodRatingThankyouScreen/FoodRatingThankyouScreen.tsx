/*
 * Thanks the customer with an animated tick and two texts, and dismisses the modal after two
 * seconds. The animation and the timer start together in one effect, which is tied to the screen
 * being visible.
 */
import { useRef } from "react";
import { platform, type VectorAnimationHandle } from "../../../../platform";
import { I18n } from "../../../../src/i18n/I18n";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useVisibleEffect } from "../../../../src/navigation/useVisibleEffect";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

const UNTIL_CLOSED = 2000;

/** The end of a rating. It closes by itself. */
export function FoodRatingThankyouScreen({ navigator }: ScreenProps) {
  const tick = useRef<VectorAnimationHandle>(null);
  // The cleanup clears the timer, so a customer who goes back within the two seconds doesn't have
  // the modal closed on them.
  useVisibleEffect(() => {
    tick.current?.play();
    // Dismisses the modal instead of going one step back, which would lead to the rating again.
    const timer = setTimeout(() => void navigator.dismissModal(), UNTIL_CLOSED);
    return () => clearTimeout(timer);
  }, [navigator]);
  return (
    <ScreenView offsetHeader="none" style={styles.screen}>
      <platform.views.VectorAnimation
        ref={tick}
        source={ThemeManager.icons.thankyouTick()}
        loop={false}
        style={styles.tick}
      />
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t("food_rating_thankyou")}
      </Text>
      <Text style={styles.text}>{I18n.t("food_rating_feedback_importance")}</Text>
    </ScreenView>
  );
}

/**
 * The tick is sized by the screen: a width of 400 gives 140 by 140.
 */
const styles = StyleSheet.create({
  screen: { alignItems: "center", gap: 12 },
  tick: { width: "0.35 * $screenWidth", height: "0.35 * $screenWidth", marginTop: "0.2 * $screenHeight" },
  title: { fontSize: 26, fontWeight: "bold", color: "$foodChineseBlack" },
  text: { marginHorizontal: 32, textAlign: "center", fontSize: 15, lineHeight: 21, color: "$foodSlateGray" },
});
