import { MoneyIcons } from "./theme/MoneyTheme";

export { MoneyInfoActionTypes } from "./MoneyInfoActions";

/** What a journey through the screens ends in. */
export const MoneyIntents = { SEND: "SEND", REQUEST: "REQUEST", TOP_UP: "TOP_UP" } as const;
export type MoneyIntent = (typeof MoneyIntents)[keyof typeof MoneyIntents];

const { visa, madaCard, mastercard, card } = new MoneyIcons();

/** The brands that have a picture of their own. */
export const MoneyCardBrands = {
  VISA: "VISA",
  MADA: "MADA",
  MASTERCARD: "MASTERCARD",
  CARD_ICON: { VISA: visa, MADA: madaCard, MASTERCARD: mastercard } as Readonly<
    Partial<Record<string, typeof card>>
  >,
} as const;

/** That of a saved card's brand, or of any card. */
export const cardIconOf = (brand = "") =>
  (Object.hasOwn(MoneyCardBrands.CARD_ICON, brand) ? MoneyCardBrands.CARD_ICON[brand] : undefined) ?? card;
