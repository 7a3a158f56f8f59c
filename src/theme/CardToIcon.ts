import { ThemeManager } from "./ThemeManager";

const { cardAmex, madaCard, cardMastercard, cardVisa } = ThemeManager.icons;

/** The icon of each `CardBrand`, in the order in which those that are taken are shown. */
export const CardToIcon = Object.freeze({
  visa: cardVisa,
  mastercard: cardMastercard,
  amex: cardAmex,
  mada: madaCard,
});
