import { ThemeManager } from "./ThemeManager";

const { cardAmex, madaCard, cardMastercard, cardVisa } = ThemeManager.icons;

/** The icon of each `CardBrand`. */
export const CardToIcon = Object.freeze({
  amex: cardAmex,
  mada: madaCard,
  mastercard: cardMastercard,
  visa: cardVisa,
});
