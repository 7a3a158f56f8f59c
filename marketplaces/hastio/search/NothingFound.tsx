/*
 * Tells the customer that a search had no results and gives a hint.
 */
import { I18n } from "../../../src/i18n/I18n";
import { HTEmptyList } from "../kit/HTEmptyList";

export const NothingFound = () => (
  <HTEmptyList
    msg={I18n.t("ht_search_nothing_found")}
    subMsg={I18n.t("ht_search_nothing_found_hint")}
    imageSources="emptyBasket"
  />
);
