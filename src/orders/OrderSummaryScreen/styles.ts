/*
 * Holds the look shared by the summary screen and its parts, so a change to an entry such as texts
 * or section shows in more than one of them.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * Values that begin with "$" are names for the theme's StyleSheet to resolve, even inside a sum
 * such as the bottom padding. React Native's own StyleSheet wouldn't understand them.
 */
export const styles = StyleSheet.create({
  content: { gap: 12, padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 24" },
  block: {
    gap: 12,
    padding: 14,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  title: { fontSize: 16, fontWeight: "bold" },
  note: { fontSize: 13, color: "$grayColor" },
  item: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1, gap: 2 },
  preference: { flexDirection: "row", alignItems: "center" },
  icon: { width: 24, height: 24 },
  section: { gap: 10 },
  entry: { flexDirection: "row", justifyContent: "space-between", gap: 16 },
  method: { flexDirection: "row", alignItems: "center", gap: 10 },
  button: {
    minHeight: 44,
    justifyContent: "center",
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 8,
  },
  link: { fontSize: 14, color: "$accentColor", ...ThemeManager.styles.semiboldTextStyle() },
});
