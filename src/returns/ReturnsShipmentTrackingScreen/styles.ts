/*
 * Holds the looks of the tracking screen and of its event rows, which share this one sheet.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * current only adds a background to status, so the newest row keeps the same measures as the rest.
 * mark is 14 wide and the icon 12, so the icon doesn't move the text beside it.
 */
export const styles = StyleSheet.create({
  screen: { backgroundColor: "$whiteColor" },
  content: { paddingBottom: "$safeAreaBottomSpacing + 24" },
  summary: { gap: 16, padding: "$edgeSpacing" },
  number: { fontSize: 17, fontWeight: "bold" },
  item: { borderTopWidth: 1, borderColor: "$borderColor" },
  heading: { padding: "$edgeSpacing", borderTopWidth: 1, borderColor: "$borderColor" },
  title: { fontSize: 17, lineHeight: 24, fontWeight: "bold" },
  note: { fontSize: 13, lineHeight: 19, color: "$steelColor" },
  status: {
    flexDirection: "row",
    gap: 8,
    marginHorizontal: "$edgeSpacing",
    paddingHorizontal: 10,
    paddingVertical: 10,
    borderRadius: 8,
  },
  current: { backgroundColor: "$lightGreenColor" },
  mark: { width: 14, paddingTop: 4 },
  icon: { width: 12, height: 12 },
  texts: { flex: 1, gap: 2 },
  bold: { fontSize: 15, fontWeight: "bold" },
});
