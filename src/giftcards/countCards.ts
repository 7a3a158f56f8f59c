import { I18n } from "../i18n/I18n";
import { amountOf } from "../utils/amountOf";

/** "3 cards" */
export const countCards = (qty: number): string =>
  amountOf(qty) === 1 ? I18n.t("gc_cards_single_amount") : I18n.t("gc_cards_multiple_amount", { qty });
