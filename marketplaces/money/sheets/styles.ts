/*
 * Styles for a Money sheet: rows with an icon, texts and a button, plus notes, a loader and an
 * offline block. Values with "$" name theme entries, such as `edgeSpacing` in MoneyMetrics and
 * `moneyTextBlue` in MoneyColors, so a renaming there has to be followed here.
 */
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

/**
 * `minHeight` lets a row grow with enlarged text, where a fixed height would cut it.
 */
export const styles = MoneyStyleSheet.create({
  subtitle: { marginTop: -8, fontSize: 14, lineHeight: 20, color: "$steelColor" },
  loader: { alignSelf: "center", marginVertical: 24 },
  offline: { height: 52, borderRadius: 12 },

  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 64,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  icon: { width: 32, height: 32 },
  chevron: { width: 16, height: 16 },
  texts: { flex: 1, gap: 2 },
  rowTitle: { fontSize: 15, lineHeight: 20, fontWeight: "bold", color: "$charcoalGreyColor" },
  share: { fontSize: 13, lineHeight: 18, color: "$steelColor" },
  shareAmount: { fontSize: 13, fontWeight: "bold", color: "$charcoalGreyColor" },
  change: { minHeight: 44, justifyContent: "center", paddingHorizontal: 4 },
  changeText: { fontSize: 14, fontWeight: "bold", color: "$moneyTextBlue" },

  note: { flexDirection: "row", alignItems: "center", gap: 8 },
  noteIcon: { width: 20, height: 20 },
  noteText: { flex: 1, fontSize: 13, lineHeight: 18, color: "$steelColor" },
});
