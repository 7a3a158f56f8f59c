/*
 * Shortens the title of the chosen sort to its first word, or falls back on the general sort
 * label.
 */
import type { CatalogSearchQuery } from "../../../../src/catalog/CatalogPageData";
import { I18n } from "../../../../src/i18n/I18n";
import type { InstantSortAttribute } from "../InstantListing";

/** "Price" of "Price: lowest first". */
export function getSortPillTitle(
  sort: CatalogSearchQuery["sort"],
  sortAttributes: readonly InstantSortAttribute[],
): string {
  // The direction isn't compared, so the first attribute with the same by gives the title.
  const attribute = sort?.by ? sortAttributes.find(({ by }) => by === sort.by) : undefined;
  return attribute?.title?.replace(":", "").split(" ")[0] || I18n.t("instant_sort");
}
