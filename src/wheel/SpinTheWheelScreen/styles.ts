/*
 * Holds the looks of the wheel screen, with spacing that follows the device's metrics.
 */
import { Platform } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { WHEEL_RED, WHEEL_YELLOW } from "../look";

const { screenWidth, safeAreaBottomSpacing } = ThemeManager.metrics;

/**
 * The toast text is 14 on screens up to 360 wide and 15 from there on. The rays need no zIndex
 * here, as they come first in the tree.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: "$statusBarHeightValue", backgroundColor: WHEEL_YELLOW },
  rays: { position: "absolute", top: 0, start: 0, width: "$screenWidth", height: "$screenHeight" },
  content: {
    flexGrow: 1,
    paddingTop: 8,
    // Android gets a flat 24; elsewhere an inset of 34, for example, gives 50.
    paddingBottom: () => (Platform.OS === "android" ? 24 : safeAreaBottomSpacing() + 16),
  },
  wheel: { flexGrow: 1, justifyContent: "center", marginTop: 24, marginBottom: 16 },
  mark: { width: 18, height: 18 },
  spin: { marginTop: 24 },
  toast: {
    start: 16,
    end: 16,
    bottom: "$safeAreaBottomSpacing + 8",
    padding: 16,
    borderRadius: 12,
    backgroundColor: WHEEL_RED,
  },
  toastText: { fontSize: () => (screenWidth() <= 360 ? 14 : 15), fontWeight: "600" },
  alert: { width: 20, height: 20, marginEnd: 10, tintColor: "$whiteColor" },
});
