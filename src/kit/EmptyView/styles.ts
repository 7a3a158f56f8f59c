/*
 * Holds the measurements, colours and type sizes of the empty views, with shared base entries
 * followed by those for the separate looks. A look puts its own entry after the base one in a
 * style array, so the marginBottom of 0 in dailyPicture overrides the 24 in picture. The money
 * title comes from a separate style sheet.
 */
import { MoneyStyleSheet } from "../../../marketplaces/money/theme/MoneyStyleSheet";
import { StyleSheet } from "../../theme/StyleSheet";
import { UIManager } from "../UIManager";

/**
 * Some entries depend on each other. The 40 in dailyButton is twice the horizontal padding of 20
 * in daily, and the 98 in aboveButton keeps food's content clear of a button pinned 24 from the
 * bottom, which leaves 74 for the button and the gap.
 */
export const styles = StyleSheet.create({
  container: { flexGrow: 1, flexShrink: 1, alignItems: "center", justifyContent: "center" },
  column: { alignItems: "center", maxWidth: 420, paddingHorizontal: 32, paddingVertical: 24 },
  picture: { width: 160, height: 160, marginBottom: 24 },
  title: { fontWeight: "bold", textAlign: "center", color: "$blackColor" },
  message: {
    marginTop: 8,
    fontSize: "$appFontCallout",
    lineHeight: 21,
    textAlign: "center",
    color: "$steelColor",
  },
  button: { minWidth: 100, marginTop: 24, paddingHorizontal: 32 },

  zarnTitle: { fontSize: 16, lineHeight: 22 },

  daily: { flex: 1, width: "100%", alignItems: "center", paddingHorizontal: 20, paddingVertical: 24 },
  dailyColumn: { flex: 1, alignItems: "center", justifyContent: "space-evenly", rowGap: 8 },
  dailyTitle: { fontSize: () => UIManager.relativeFontSize(30) },
  dailyMessage: {
    fontSize: () => UIManager.relativeFontSize(18),
    // The line height follows the scaled font size: if relativeFontSize(18) gives 20, the result
    // is 20 * 1.45 = 29.
    lineHeight: () => Math.round(UIManager.relativeFontSize(18) * 1.45),
  },
  dailyPicture: { marginTop: 16, marginBottom: 0 },
  dailyButton: { minWidth: "$screenWidth - 40", marginTop: 0 },
  aboveSafeArea: { marginBottom: "$safeAreaBottomSpacing" },

  food: { width: "$screenWidth", alignItems: "center", paddingHorizontal: 32, paddingVertical: 24 },
  aboveButton: { paddingBottom: 98 },
  foodTitle: { fontSize: 32, lineHeight: 40 },
  foodButton: { minWidth: "$screenWidth / 2", borderRadius: 25 },
  foodBottomButton: { position: "absolute", bottom: 24, start: "$edgeSpacing", end: "$edgeSpacing" },

  instantTitle: { fontSize: 30, lineHeight: 38 },
  instantTitleAlone: { fontSize: 40, lineHeight: 50 },
});

export const moneyStyles = MoneyStyleSheet.create({ title: { fontSize: "$increasedLargeFont" } });
