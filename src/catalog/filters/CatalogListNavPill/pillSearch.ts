import { Marketplace } from "../../../marketplace/Marketplace";
import { FilterTypes } from "../../../store/statuses";
import type { CatalogFacet, CatalogNavPill, CatalogSearchQuery } from "../../CatalogPageData";
import { choicesIn, codesOf, withChoices, withFilter } from "../searchChanges";

const { CATEGORY, BRAND, FOOD_TAGS } = FilterTypes;

/** A pill opens a filter when it brings the filter's options or bears the filter's own name. */
export const opensFacet = ({ code, filter, data }: CatalogNavPill): boolean =>
  Boolean(data) || !filter || filter === code;

export function facetOfPill(pill: CatalogNavPill, facets: readonly CatalogFacet[] = []): CatalogFacet {
  const { code, type, data } = pill;
  if (data) return { code: code || type || "", type, data };
  return facets.find((facet) => facet.code === code) ?? { code };
}

/** The search after a press on a pill that stands for one value. */
export function pillSearch(search: CatalogSearchQuery, pill: CatalogNavPill): CatalogSearchQuery {
  const { code, filter = "", isSelected, isSingleSelection, parentCode } = pill;
  if (filter === CATEGORY && !Marketplace.isInstant()) {
    const isTurnedOff = isSelected && choicesIn(search, CATEGORY)[0] === code;
    return withChoices(search, CATEGORY, isTurnedOff ? [] : [code]);
  }
  const hasOwnField = filter === BRAND || filter === FOOD_TAGS;
  const chosen = hasOwnField ? choicesIn(search, filter) : codesOf(search.f?.[filter]);
  const others = chosen.filter((choice) => choice !== code);
  if (hasOwnField) return withChoices(search, filter, isSelected ? others : [...others, code]);
  if (isSelected) return withFilter(search, filter, others);
  const path = codesOf([parentCode || undefined, code]);
  return withFilter(search, filter, isSingleSelection ? path : [...others, code]);
}

/** What a search holds for a filter, for reports. */
export function chosenValue(search: CatalogSearchQuery, code: string): unknown {
  const value = search.f?.[code] ?? search[code];
  return Array.isArray(value) ? value.join(",") : value;
}
