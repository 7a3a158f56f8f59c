/*
 * Draws the word that marks an advertisement, in a look mixed from three sources. The label's own
 * style comes first, then the caller's, then what the server wants, and later ones win. Wishes
 * that can't be used are dropped one by one, so the earlier styles show through.
 */
import { memo } from "react";
import type { StyleProp, TextStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Text } from "../Text";

/** The look that the server wants for the word that marks an advertisement. */
export interface AdLabel {
  text?: string;
  visibility?: "hidden";
  bgColor?: string;
  textColor?: string;
  fontSize?: number;
  fontWeight?: "normal" | "semibold" | "bold";
  paddingHorizontal?: number;
  paddingVertical?: number;
  /** Distances from the sides of the advertisement, which never change places. */
  position?: { top?: number; right?: number; bottom?: number; left?: number };
}

/**
 * Checks the type too, since the server's data may not keep to the interface.
 */
const isAtLeast = (value: unknown, least: number): value is number =>
  typeof value === "number" && value >= least;

/**
 * An unknown weight gives undefined and leaves the caller's weight in place.
 */
function weightOf(fontWeight?: string): TextStyle | undefined {
  if (fontWeight === "normal" || fontWeight === "bold") return { fontWeight };
  return fontWeight === "semibold" ? ThemeManager.styles.semiboldTextStyle() : undefined;
}

function wishedStyle({ textColor, fontSize, paddingHorizontal, paddingVertical, ...label }: AdLabel) {
  return [
    { backgroundColor: label.bgColor ?? "transparent" },
    textColor ? { color: textColor } : null,
    isAtLeast(fontSize, 8) && { fontSize },
    weightOf(label.fontWeight),
    isAtLeast(paddingHorizontal, 0) && { paddingHorizontal },
    isAtLeast(paddingVertical, 0) && { paddingVertical },
    label.position,
  ];
}

interface SponsoredProps {
  label?: AdLabel | null;
  style?: StyleProp<TextStyle>;
}

/** Says that something is an advertisement. It lies over it, unless its caller places it elsewhere. */
export const Sponsored = memo(function Sponsored({ label, style }: SponsoredProps) {
  if (label?.visibility === "hidden") return null;
  // The default corner goes when the server gives a position. Otherwise `top: 8` would join a
  // wished `bottom: 8` and stretch the label between them.
  return (
    <Text style={[styles.label, !label?.position && styles.corner, style, wishedStyle(label ?? {})]}>
      {label?.text ?? I18n.t("sponsored")}
    </Text>
  );
});

/**
 * With `pointerEvents` off, presses go through the label to what lies below it.
 */
const styles = StyleSheet.create({
  label: {
    position: "absolute",
    padding: 2,
    borderRadius: 4,
    fontSize: 10,
    color: "$steelColor",
    pointerEvents: "none",
  },
  corner: { top: 8, end: 8 },
});
