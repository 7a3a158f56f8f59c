/*
 * Holds the look of the placeholder screens, with a separate sheet for what the money marketplace
 * changes.
 */
import { MoneyStyleSheet } from "../../../marketplaces/money/theme/MoneyStyleSheet";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The picture is a circle because its radius is half its side, 56 of 112, so these numbers have to
 * change together.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: 32 },
  sheet: { alignItems: "center", padding: 32, paddingBottom: "$safeAreaBottomSpacing + 32" },
  picture: {
    alignItems: "center",
    justifyContent: "center",
    width: 112,
    height: 112,
    borderRadius: 56,
    backgroundColor: "$softBrandColor",
  },
  icon: { width: 48, height: 48 },
  title: { marginTop: 24, fontSize: "$appFontTitleMedium", fontWeight: "bold", textAlign: "center" },
  message: {
    maxWidth: 300,
    marginTop: 8,
    fontSize: "$appFontSubhead",
    lineHeight: 22,
    color: "$steelColor",
    textAlign: "center",
  },
  button: { minWidth: 180, marginTop: 24, paddingHorizontal: 24 },
});

/**
 * Laid over styles.picture, so it holds just the colour that differs.
 */
export const moneyStyles = MoneyStyleSheet.create({
  picture: { backgroundColor: "$moneyBackground" },
});
