import { StyleSheet } from "../../../../src/theme/StyleSheet";

/** The cards between the status of an order and its details. */
export const cardStyles = StyleSheet.create({
  card: {
    marginHorizontal: "$edgeSpacing",
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: "$foodBrightGray",
    borderRadius: 14,
    backgroundColor: "$whiteColor",
  },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  disc: {
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 22,
    backgroundColor: "$foodSoftPink",
  },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: "$increasedLargeFont", fontWeight: "600", color: "$foodChineseBlack" },
  description: { fontSize: 13, lineHeight: 18, color: "$foodSlateGray" },
});
