/*
 * Blurs what lies behind its children, or paints a plain colour there if the user prefers less
 * transparency.
 */
import { View, type ViewStyle } from "react-native";
import type { BlurProps } from "../../../platform";

/**
 * A browser without matchMedia counts as having no such preference.
 */
const isReduced = () => window.matchMedia?.("(prefers-reduced-transparency: reduce)").matches ?? false;

export function Blur({ amount = 10, fallbackColor = "#fff", style, children }: BlurProps) {
  const look = isReduced()
    ? { backgroundColor: fallbackColor }
    : { backdropFilter: `blur(${amount}px)`, backgroundColor: "rgba(255, 255, 255, 0.3)" };
  return <View style={[look as ViewStyle, style]}>{children}</View>;
}
