/*
 * Sums up what is chosen of one filter as a short text. Price and product rating are read from the
 * search as ranges and put into translated phrases. For the other types the chosen ids are matched
 * with the filter's own options to find their names.
 */
import { getFormattedPrice } from "../../../i18n/getFormattedPrice";
import { I18n } from "../../../i18n/I18n";
import { joinWords } from "../../../i18n/joinWords";
import { FilterTypes } from "../../../store/statuses";
import { getScoreRating } from "../../../utils/getScoreRating";
import type { CatalogFacet, CatalogSearchQuery } from "../../CatalogPageData";
import { readOptions } from "../FilterGenericScreen/options";
import { choicesIn, rangeIn } from "../searchChanges";

const { PRICE, PRODUCT_RATING } = FilterTypes;
const MOST_NAMES = 3;

/** What is chosen of a filter, in words; an empty text for nothing. */
export function selectionText(facet: CatalogFacet, search: CatalogSearchQuery, currency: string): string {
  const { code, type, data } = facet;
  if (type === PRICE) {
    // A bound counts as set when it is truthy: the number 0 and an empty text are open, the text
    // "0" is not.
    const { min, max } = rangeIn(search, PRICE) ?? {};
    const priceOf = (amount: string | number) => getFormattedPrice(amount, currency, 2, true);
    if (min && max) return `${priceOf(min)} – ${priceOf(max)}`;
    if (min) return I18n.t("filter_price_from", { price: priceOf(min) });
    return max ? I18n.t("filter_price_up_to", { price: priceOf(max) }) : "";
  }
  if (type === PRODUCT_RATING) {
    const min = rangeIn(search, PRODUCT_RATING)?.min;
    return min ? I18n.t("filter_rating_from", { rating: getScoreRating(Number(min)) }) : "";
  }
  const chosen = choicesIn(search, code);
  const names = new Map(readOptions(code, data, false).map(({ id, text }) => [id, text]));
  // A choice with no matching option has no name and drops out here, but still counts below.
  const known = chosen.flatMap((choice) => names.get(choice) ?? []);
  // Counts every choice that is not named: with 5 chosen and 4 known, 3 are named and "+2"
  // follows; with 2 chosen and none known, the text is just "+2".
  const others = chosen.length - Math.min(known.length, MOST_NAMES);
  const shown = joinWords(known.slice(0, MOST_NAMES));
  return [shown, others > 0 && `+${others}`].filter(Boolean).join(" ");
}
