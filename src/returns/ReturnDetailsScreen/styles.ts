import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#F3F4F8" },
  content: { gap: 8, paddingBottom: "$safeAreaBottomSpacing + 24" },
  section: { gap: 6, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  number: { marginTop: 4, fontSize: 17, fontWeight: "bold" },
  text: { fontSize: 15, lineHeight: 21 },
  secondary: { fontSize: 13, lineHeight: 19, color: "$steelColor" },
  reason: { marginTop: 10 },
  more: { alignSelf: "flex-start", marginTop: 4 },
  link: { fontSize: 14, color: "$accentColor", textDecorationLine: "underline" },
  images: { gap: 8, marginTop: 8 },
  image: { width: 72, height: 72, borderRadius: 8, backgroundColor: "$zarnGrey4" },

  pickup: { gap: 4, padding: 12, borderRadius: 8, backgroundColor: "$lightGreenColor" },
  pickupTitleRow: { flexDirection: "row", alignItems: "center", gap: 8 },
  pickupTitle: { flex: 1, fontSize: 15, fontWeight: "bold" },
  icon: { width: 22, height: 22 },

  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 56,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 12,
    backgroundColor: "$whiteColor",
  },
  /** Another row follows. */
  rowAbove: { borderBottomWidth: 1, borderColor: "$borderColor" },
  rowTexts: { flex: 1 },
  rowTitle: { fontSize: 15, fontWeight: "600" },
  sellerTitle: { flexDirection: "row", alignItems: "center", gap: 6, marginStart: -6 },
  arrow: { width: 16, height: 16 },
  openArrow: { transform: [{ rotate: "180deg" }] },
  answer: { paddingHorizontal: "$edgeSpacing", paddingBottom: 12, backgroundColor: "$whiteColor" },

  cancel: {
    minHeight: 48,
    marginHorizontal: "$edgeSpacing",
    marginTop: 8,
    borderWidth: 1,
    borderColor: "$zarnSystemRed",
    borderRadius: 8,
  },
  cancelText: { fontSize: 15, fontWeight: "600", color: "$zarnSystemRed" },
});
