/*
 * Lays out the payment sheet, the dimming behind it and the rows shared by the method list, the
 * chosen method and the add-card row.
 */
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The place fills the screen and pushes the sheet to its bottom edge. The list takes only the
 * height it needs, up to half the screen, then scrolls. Brand and plus are both 36 wide, so with
 * the gap of 12 the text starts at 48 in each row.
 */
export const styles = StyleSheet.create({
  dimmed: fill,
  scrim: { flex: 1, backgroundColor: "rgba(0, 0, 0, 0.2)" },
  place: { ...fill, justifyContent: "flex-end" },
  sheet: {
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: "$safeAreaBottomSpacing + 15",
    borderTopStartRadius: 15,
    borderTopEndRadius: 15,
    backgroundColor: "$whiteColor",
    boxShadow: "0 -2px 12px rgba(0, 0, 0, 0.14)",
  },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 44 },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: "bold" },
  change: { minHeight: 44, justifyContent: "center" },
  changeText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },

  list: { flexGrow: 0, maxHeight: "0.5 * $screenHeight", marginBottom: 8 },
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 60 },
  brand: { width: 36, height: 23 },
  text: { flex: 1, fontSize: 14, lineHeight: 20 },
  plus: { width: 36, height: 18, tintColor: "$accentColor" },
  arrow: { width: 14, height: 14 },
});
