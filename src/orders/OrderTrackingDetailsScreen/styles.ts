/*
 * Holds the styles that the sections of the tracking page share, so that their cards, notes and
 * links look alike. Sections combine them in arrays, where a later entry overrides an earlier one:
 * block gives the card, and preference then turns it into a row.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * The rail stretches to the height of its row, and line fills what the icon leaves, so the line
 * grows with the step's texts but keeps at least 18. The bottom padding of content adds 24 to the
 * safe area, which keeps the last section clear of the screen's edge.
 */
export const styles = StyleSheet.create({
  content: { gap: 12, padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 24" },
  block: {
    padding: 14,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  step: { flexDirection: "row", gap: 12 },
  rail: { alignItems: "center" },
  stepIcon: { width: 24, height: 24 },
  line: { flex: 1, width: 2, minHeight: 18, marginVertical: 4, backgroundColor: "$borderColor" },
  stepTexts: { flex: 1, gap: 2, paddingTop: 2, paddingBottom: 8 },
  currentStep: { fontSize: 16, ...ThemeManager.styles.semiboldTextStyle() },
  note: { fontSize: 13, color: "$grayColor" },
  toggle: {
    flexDirection: "row",
    minHeight: 40,
    marginTop: 4,
    justifyContent: "center",
    alignSelf: "flex-start",
  },
  toggleIcon: { width: 14, height: 14, marginStart: 6 },
  link: { fontSize: 14, color: "$accentColor", ...ThemeManager.styles.semiboldTextStyle() },
  heading: { flexDirection: "row", justifyContent: "space-between", alignItems: "center", marginBottom: 8 },
  title: { flexShrink: 1, fontSize: 16, ...ThemeManager.styles.semiboldTextStyle() },
  item: { paddingHorizontal: 0 },
  group: { marginTop: 12, fontSize: 13, color: "$grayColor", ...ThemeManager.styles.semiboldTextStyle() },
  preference: { flexDirection: "row", alignItems: "center", gap: 12 },
  checkbox: { width: 24, height: 24 },
  review: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 52, marginTop: 8 },
  id: { flexDirection: "row", justifyContent: "center", alignItems: "center", gap: 8, padding: 8 },
  number: { fontSize: 13, fontWeight: "bold" },
});
