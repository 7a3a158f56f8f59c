/*
 * Styles for the sheet with the wheel, one for the general theme and one for money. They differ
 * only in the background; the spacing and the button are common to both.
 */
import { MoneyStyleSheet } from "../../../marketplaces/money/theme/MoneyStyleSheet";
import { SafeArea } from "../../device/SafeArea";
import { StyleSheet } from "../../theme/StyleSheet";

const content = { paddingTop: 10 } as const;
const button = {
  marginTop: 8,
  marginHorizontal: "$edgeSpacing",
  // A function, so the safe area is asked when the style is worked out and not at import. Where
  // none is required the margin is 20.
  marginBottom: () => (SafeArea.isRequired() ? SafeArea.getBottom() : 20),
} as const;

/** A wheel with a done button under it. */
export const sheetStyles = StyleSheet.create({
  content: { ...content, backgroundColor: "$whiteColor" },
  button,
});

export const moneySheetStyles = MoneyStyleSheet.create({
  content: { ...content, backgroundColor: "$ghostWhiteColor" },
  button,
});
