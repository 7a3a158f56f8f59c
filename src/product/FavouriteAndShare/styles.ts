/*
 * Places and styles the floating buttons, with sizes, gaps and colours that differ between Daily
 * and the main marketplace. The differing values come from byGeneration as functions, and
 * tooltipText gives the styles for the tooltip's HTML.
 */
import type { TextStyle } from "react-native";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * Returns a function, so the marketplace is asked at each call: byGeneration(16, 8)() gives 8 on
 * Daily and 16 elsewhere.
 */
const byGeneration =
  <Value>(main: Value, daily: Value) =>
  () =>
    Marketplace.isDaily() ? daily : main;

export const styles = StyleSheet.create({
  place: {
    position: "absolute",
    top: byGeneration(16, 8),
    end: byGeneration(16, 10),
    zIndex: 1,
    alignItems: "flex-end",
    gap: byGeneration(16, 8),
  },
  /** A store's page has its search in that corner. */
  belowSearch: { top: 68 },
  button: {
    width: byGeneration(32, 35),
    height: byGeneration(32, 35),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: byGeneration(8, 18),
    backgroundColor: byGeneration("$whiteColor", "$dailyGrayAthensColor"),
    boxShadow: byGeneration("0 1px 6px rgba(29, 30, 36, 0.14)", "none"),
  },
  icon: { width: 20, height: 20 },
  tooltip: { marginTop: -6 },
});

/**
 * Keyed by HTML tag, so it styles the text inside p. As a function it reads font and colour from
 * the theme when called, not when the module loads.
 */
export const tooltipText = (): Record<string, TextStyle> => ({
  p: {
    ...ThemeManager.styles.semiboldTextStyle(),
    fontSize: 14,
    textAlign: "center",
    color: ThemeManager.colors.whiteColor(),
  },
});
