/*
 * Styles for a strip of three pages that lie side by side, with dots and a row of buttons.
 */
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

/**
 * The strip is three screens wide and a page is one, so a fourth page needs a larger factor.
 * `currentDot` has neither height nor radius and relies on `dot` beneath it. On a screen 400 wide
 * with a text scale of 1.5, a description may grow to 0.5 * 400 * 1.5 = 300.
 */
export const styles = MoneyStyleSheet.create({
  pages: { flex: 1, flexDirection: "row", width: "3 * $screenWidth" },
  page: { width: "$screenWidth" },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 20, padding: 16 },
  picture: { width: "0.5 * $screenWidth", height: "0.5 * $screenWidth" },
  title: { fontSize: 28, lineHeight: 38, fontWeight: "bold", textAlign: "center", color: "$moneyTextBlue" },
  description: {
    maxWidth: "0.5 * $screenWidth * $textScale",
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: "$charcoalGreyColor",
  },
  dots: { flexDirection: "row", gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: "$zarnGrey2" },
  currentDot: { width: 18, backgroundColor: "$moneyPurple" },
  buttons: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 52,
    margin: "$edgeSpacing",
    marginBottom: "$safeAreaBottomSpacing + 15",
  },
  skip: { fontSize: 16, fontWeight: "600", color: "$moneyTextBlue" },
});
