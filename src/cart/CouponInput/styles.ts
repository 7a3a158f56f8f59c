import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export const styles = StyleSheet.create({
  container: { marginTop: 10, marginHorizontal: "$edgeSpacing", gap: 10 },
  card: { borderRadius: 8, backgroundColor: "$whiteColor", ...ThemeManager.styles.shadow(0.08) },
  grow: { flex: 1 },
  button: { minHeight: 46, paddingHorizontal: 14 },

  applied: { flexDirection: "row", alignItems: "center", paddingStart: 14 },
  code: { flexShrink: 1, fontSize: 14, fontWeight: "bold" },
  validIcon: { width: 15, height: 15, marginStart: 6 },
  remove: { fontWeight: "bold", color: "$redColor" },

  field: { flexDirection: "row", alignItems: "center", borderWidth: 1, borderColor: "transparent" },
  active: { borderColor: "$accentColor" },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 46,
    paddingHorizontal: 14,
    fontSize: 14,
    // The field shows the focus.
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  clear: { minWidth: 32, minHeight: 32 },
  clearIcon: { width: 16, height: 16 },
  apply: { fontWeight: "bold", textTransform: "capitalize", color: "$accentColor" },
  disabled: { opacity: 0.4 },
  reason: { marginTop: 8, marginHorizontal: 14 },
  error: { fontSize: 13, color: "$redColor" },

  offers: { flexDirection: "row", alignItems: "center", gap: 10, minHeight: 48, paddingHorizontal: 14 },
  underRaffle: { borderTopWidth: 1, borderColor: "$borderColor" },
  offersIcon: { width: 20, height: 20 },
  offersText: { flex: 1, fontSize: 14, ...ThemeManager.styles.semiboldTextStyle(), color: "$accentColor" },
  offersArrow: { width: 12, height: 12 },
});
