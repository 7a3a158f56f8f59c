/*
 * Lays out the team screen: a list that scrolls below an empty band and under a footer pinned to
 * the bottom.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { colours } from "../shell/colours";

/**
 * The band is 280 high on a screen of 800, but 220 on one of 600. The footer's buttons, gap and
 * fixed padding take 108 and the fade above it 40, hence the list's bottom padding of 150.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colours.page },
  close: { position: "absolute", top: "$statusBarHeightValue + 8", start: 8, zIndex: 1 },
  /** Leaves the picture's own art in sight. */
  band: { height: () => Math.min(280, ThemeManager.metrics.screenHeight() - 380) },
  list: { flex: 1 },
  content: { paddingHorizontal: 24, paddingBottom: 150 },
  grid: { gap: 16 },
  row: { flexDirection: "row", gap: 16 },
  footer: {
    position: "absolute",
    bottom: 0,
    start: 0,
    end: 0,
    gap: 4,
    paddingHorizontal: 24,
    paddingBottom: "$safeAreaBottomSpacing + 12",
    backgroundColor: "#000000",
  },
  fade: { position: "absolute", bottom: "100%", start: 0, end: 0, height: 40 },
  submit: { height: 48, justifyContent: "center", borderRadius: 24, backgroundColor: "$zurYellow" },
  submitText: { fontSize: 15, fontWeight: "bold" },
  disabled: { backgroundColor: "#40444D" },
  disabledText: { color: "#737884" },
  later: { height: 44, justifyContent: "center" },
  laterText: { color: "$whiteColor" },
});
