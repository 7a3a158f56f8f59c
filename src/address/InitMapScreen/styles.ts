/*
 * Styles the bar above the first map. The title takes the free width, and the skip button is a
 * pill: its radius of 18 is half of its least height of 36. `shadowOpacity` must follow the spread
 * to win over it.
 */
import { I18nManager } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export const styles = StyleSheet.create({
  top: {
    // The way past this screen is on the right in both directions.
    flexDirection: () => (I18nManager.isRTL ? "row-reverse" : "row"),
    alignItems: "center",
    gap: 12,
    padding: "$edgeSpacing",
  },
  title: { flex: 1, fontSize: "$appFontTitleSmall", fontWeight: "bold" },
  skip: {
    justifyContent: "center",
    minHeight: 36,
    paddingHorizontal: 18,
    borderRadius: 18,
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow2(),
    shadowOpacity: 0.3,
  },
  skipText: { fontSize: 14, fontWeight: "bold" },
});
