/*
 * Shows an animation and a line of text for a placed order, and asks to be closed once
 * SUCCESS_TIME has passed. The same constant times the step to the order's tracking in handOver,
 * so a change here moves both.
 */
import { useEffect, useEffectEvent } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { check } from "../../../src/theme/animations/scenes";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

/** How long an order's success is shown. */
export const SUCCESS_TIME = 3500;

/**
 * Built once for the module, so that each render hands over the same source.
 */
const source = check("Order placed", HTColors.primary);

/** Says that an order is placed, and closes by itself. */
export function HTCheckoutSuccess({ closeOverlay }: { closeOverlay?: () => void }) {
  const { VectorAnimation } = platform.views;
  // Calls the closeOverlay of the latest render, although the effect below runs only on mount.
  // With closeOverlay as a dependency, a new function from the parent would start the time again.
  const close = useEffectEvent(() => closeOverlay?.());
  useEffect(() => {
    const timer = setTimeout(() => close(), SUCCESS_TIME);
    // An overlay that is gone earlier must not call closeOverlay later.
    return () => clearTimeout(timer);
  }, []);
  return (
    <View accessibilityRole="alert" style={styles.content}>
      <VectorAnimation autoPlay loop speed={1.5} source={source} style={styles.animation} />
      <Text style={styles.text}>{I18n.t("ht_checkout_placed")}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: "center",
    gap: HTSpacing.level8,
    paddingTop: HTSpacing.level12,
    paddingBottom: `${HTSpacing.level12} + $safeAreaBottomSpacing`,
    backgroundColor: "transparent",
  },
  animation: { width: 180, height: 180 },
  text: { fontSize: HTFontSizes.level10, fontWeight: "bold", color: HTColors.fontPrimary },
});
