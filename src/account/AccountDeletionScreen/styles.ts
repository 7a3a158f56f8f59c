/*
 * Holds the looks shared by the deletion screen, its reason row and its terms. Values that begin
 * with $ are names for the theme's own StyleSheet to resolve, one of them with a sum inside the
 * string, so React Native's StyleSheet could not simply take its place.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The active styles hold only what differs and must come after their base style in an array, where
 * the later entry wins.
 */
export const styles = StyleSheet.create({
  content: { padding: "$edgeSpacing" },
  title: { fontSize: 20, lineHeight: 28, fontWeight: "bold" },
  label: { marginTop: 20, marginBottom: 8, fontSize: 15, lineHeight: 22, fontWeight: "bold" },
  text: { fontSize: 14, lineHeight: 20 },
  icon: { width: 20, height: 20 },
  reason: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: "$zarnGrey2",
  },
  activeReason: { borderColor: "$accentColor" },
  reasonText: { flex: 1, fontSize: 15, color: "$steelColor" },
  activeReasonText: { fontWeight: "bold", color: "$accentColor" },
  term: { flexDirection: "row", gap: 8, marginTop: 8 },
  termText: { flex: 1 },
  agreement: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 44, marginTop: 16 },
  confirm: { marginHorizontal: "$edgeSpacing", marginTop: 8, marginBottom: "$safeAreaBottomSpacing + 15" },
});
