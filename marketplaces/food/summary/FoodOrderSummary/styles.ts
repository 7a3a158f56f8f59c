import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

/** What all lines of the summary have in common. */
export const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  label: { flexShrink: 1, fontSize: "$appFontSubhead", color: "$steelColor" },
  amounts: { flexDirection: "row", alignItems: "center", gap: 6 },
  amount: { fontSize: "$appFontSubhead", color: "$charcoalGreyColor" },
  struck: { fontSize: "$appFontSubhead", textDecorationLine: "line-through", color: "$steelColor" },
  free: { fontSize: "$appFontSubhead", ...ThemeManager.styles.semiboldTextStyle(), color: "$foodGreen" },
  given: { color: "$accentColor" },
});
