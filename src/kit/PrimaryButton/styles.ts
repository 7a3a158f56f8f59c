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
} as const;
const border = { borderWidth: 2, borderColor: "$whiteColor", ...ThemeManager.styles.shadow() } as const;
const disabled = { backgroundColor: "$grayColor", opacity: 0.5 } as const;
const disabledText = { color: "$whiteColor" } as const;
const text = { fontWeight: "bold", textAlign: "center", fontSize: 14 } as const;

export const styles = StyleSheet.create({
  button: {
    ...button,
    backgroundColor: "$brandColor",
    minHeight: () => (Marketplace.isInstant() ? 48 : 50),
    borderRadius: cornerRadius,
  },
  border,
  disabled,
  disabledText,
  text: {
    ...text,
    color: "$onBrandColor",
    fontSize: () => (Marketplace.isFood() ? ThemeManager.metrics.appFontBody() : 14),
  },
});

export const moneyStyles = MoneyStyleSheet.create({
  button: { ...button, backgroundColor: "$accentColor", minHeight: 50, borderRadius: 0 },
  border,
  disabled,
  disabledText,
  text: { ...text, color: "$whiteColor" },
});

export const htStyles = HTStyleSheet.create({
  button: { ...button, backgroundColor: "$accentColor", minHeight: 50, borderRadius: 0 },
  border,
  disabled,
  disabledText,
  // White would not be legible on this marketplace's orange.
  text: { ...text, color: "$blackColor" },
});
