/*
 * Holds the looks of one button for three marketplaces, as sheets with the same names so that the
 * component can use whichever it is given. They start from the same plain objects and then replace
 * what differs. The plain objects are marked as constants, which keeps words such as "bold" narrow
 * enough for the style types.
 */
import { HTStyleSheet } from "../../../marketplaces/hastio/theme/HTStyleSheet";
import { MoneyStyleSheet } from "../../../marketplaces/money/theme/MoneyStyleSheet";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { cornerRadius } from "../Button/styles";

const button = {
  alignItems: "center",
  justifyContent: "center",
  paddingHorizontal: "$edgeSpacing",
  backgroundColor: "$accentColor",
  minHeight: 50,
  borderRadius: 0,
} as const;
const text = { fontWeight: "bold", textAlign: "center", fontSize: 14, color: "$whiteColor" } as const;

const shared = {
  border: { borderWidth: 2, borderColor: "$whiteColor", ...ThemeManager.styles.shadow() },
  disabled: { backgroundColor: "$grayColor", opacity: 0.5 },
  disabledText: { color: "$whiteColor" },
  outlined: { borderWidth: 1, borderColor: "$accentColor", backgroundColor: "$whiteColor" },
  outlinedText: { color: "$accentColor" },
  faded: { opacity: 0.4 },
} as const;

export const styles = StyleSheet.create({
  ...shared,
  button: {
    ...button,
    // The height and the font size are functions because they depend on the selected marketplace,
    // which this literal does not read itself.
    minHeight: () => (Marketplace.isInstant() ? 48 : 50),
    borderRadius: cornerRadius,
  },
  text: { ...text, fontSize: () => (Marketplace.isFood() ? "$appFontBody" : 14) },
});

/**
 * An entry after the spread replaces the shared one whole and is not merged with it. So disabled
 * has no opacity here, and the text alone is paled, to 0.7.
 */
export const moneyStyles = MoneyStyleSheet.create({
  ...shared,
  button,
  text,
  // This marketplace's grey is pale already, and white would be lost on it.
  disabled: { backgroundColor: "$grayColor" },
  disabledText: { color: "$charcoalGreyColor", opacity: 0.7 },
});

export const htStyles = HTStyleSheet.create({
  ...shared,
  button,
  // White would not be legible on this marketplace's orange.
  text: { ...text, color: "$blackColor" },
  outlinedText: { color: "$blackColor" },
});
