import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";
import MoneyThemeManager from "../theme/MoneyTheme";

/** Between what stands above the keys: on a low phone all of it is to be seen with them. */
export const amountGap = () => (MoneyThemeManager.metrics.screenHeight() < 600 ? 8 : 16);

export const styles = MoneyStyleSheet.create({
  entry: { gap: amountGap },
  amount: { flexDirection: "row", alignItems: "baseline", justifyContent: "center", gap: 8 },
  currency: { fontSize: 20, fontWeight: "bold", color: "$steelColor" },
  number: { fontSize: 48, lineHeight: 64, fontWeight: "bold", color: "$charcoalGreyColor" },
  empty: { color: "$zarnGrey2" },
  choices: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 6, minHeight: 44 },
  placeholder: { alignSelf: "center", borderRadius: 10 },
  /** The usual four have room beside each other on a small phone, too. */
  choice: {
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: "0.1 * $screenWidth - 25",
    borderRadius: 22,
  },
  choiceText: { fontSize: 14, fontWeight: "600", color: "$charcoalGreyColor" },
  chosenText: { color: "$whiteColor" },
});
