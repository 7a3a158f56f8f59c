import { I18n } from "../i18n/I18n";

/** "3 cards" */
export const countCards = (quantity: number): string =>
  `${quantity} ${I18n.t(quantity > 1 ? "gm_c_game_cards_plural" : "gm_c_game_cards_singular")}`;
