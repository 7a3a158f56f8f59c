/*
 * Holds the spacing, text and sheet styles that the membership's screens share, so that a change
 * here shows on whichever of them uses the entry. Besides plain numbers the values include names
 * that begin with `$` and one function, which React Native's own style sheet wouldn't resolve;
 * they depend on the theme's `StyleSheet`.
 */
import { SafeArea } from "../device/SafeArea";
import { StyleSheet } from "../theme/StyleSheet";

/** What the membership's screens have in common. */
export const styles = StyleSheet.create({
  page: { gap: 16, paddingVertical: 24, paddingHorizontal: "$edgeSpacing" },
  clear: { backgroundColor: "transparent" },
  plans: { paddingVertical: 18 },
  caption: { textAlign: "center", fontSize: 16, fontWeight: "bold" },
  note: { textAlign: "center", fontSize: 12, lineHeight: 17, color: "$steelColor" },
  offer: { gap: 16, paddingTop: 16, paddingBottom: 24 },
  buttonRow: { flexDirection: "row", gap: 10 },
  group: { gap: 8 },
  line: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 32 },
  grow: { flex: 1, fontSize: 14 },
  bold: { fontSize: 14, fontWeight: "bold" },
  brand: { width: 32, height: 20 },
  link: { alignSelf: "center", minHeight: 40, justifyContent: "center" },
  linkText: { fontSize: 14, color: "$blueColor" },
  underlined: { fontSize: 14, textDecorationLine: "underline" },
  /** A sheet's content. */
  sheet: { overflow: "hidden", borderTopStartRadius: 16, borderTopEndRadius: 16 },
  sheetContent: {
    gap: 14,
    paddingTop: 32,
    paddingHorizontal: 16,
    // Passed as a function, so the choice belongs to the moment it is called. One spacing replaces
    // the other, they aren't added up.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
  },
  sheetBody: { flex: 0 },
  sheetFailure: { flex: 0, height: 500 },
  sheetTitle: { textAlign: "center", fontSize: 22, lineHeight: 28, fontWeight: "bold" },
  sheetText: { textAlign: "center", fontSize: 16, lineHeight: 22 },
  rule: { gap: 10, paddingTop: 16, borderTopWidth: 1, borderColor: "#F0F1F4" },
});
