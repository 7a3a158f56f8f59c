/*
 * Turns what a search has chosen of one facet into a short text. The facet's code decides the
 * form: a category's name, a price range, or a count for the rest. An empty string means there is
 * nothing to show.
 */
import type { CatalogFacet, CatalogSearchQuery } from "../../../src/catalog/CatalogPageData";
import { CategoriesUtil, type CategoryNode } from "../../../src/categories/CategoriesUtil";
import { I18n } from "../../../src/i18n/I18n";
import { FilterTypes } from "../../../src/store/statuses";
import { present } from "../../../src/utils/present";
import { choicesOf, chosenPrices } from "./search";
import { setToFixed } from "./setToFixed";

export const listOf = <Entry>({ data }: CatalogFacet): Entry[] =>
  present(Array.isArray(data) ? (data as Entry[]) : []);

/** What is chosen of a filter, for the row that it is folded up in. */
export function selectionName(facet: CatalogFacet, search: CatalogSearchQuery, currency = ""): string {
  const choices = choicesOf(search, facet.code);
  if (facet.code === FilterTypes.CATEGORY) {
    // Searches the roots for the first chosen code; `false` marks a tree that has no match.
    const found = listOf<CategoryNode>(facet)
      .map((node) => CategoriesUtil.getSelectedCategory(node, choices[0]))
      .find((node) => node !== false);
    return found?.name ?? "";
  }
  const { min, max } = chosenPrices(search);
  if (facet.code === FilterTypes.PRICE) {
    // Both bounds must be there and above zero: 5 and 12.5 with "EGP" give "5 - 12.5 EGP", and
    // without a currency `trim` drops the last space.
    return min && max ? `${setToFixed(min)} - ${setToFixed(max)} ${currency}`.trim() : "";
  }
  return choices.length > 0 ? I18n.t("grocery_filters_selected_items_count", { count: choices.length }) : "";
}
