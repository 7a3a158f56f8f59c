import { Marketplace } from "../../../marketplace/Marketplace";
import { FilterTypes } from "../../../store/statuses";
import { hasMembers } from "../../../utils/hasMembers";
import type { CatalogFacet, CatalogNavPill, CatalogSearchQuery } from "../../CatalogPageData";
import { choicesIn, codesOf, withChoices, withFilter } from "../searchChanges";

const { CATEGORY, BRAND, FOOD_TAGS } = FilterTypes;

/** An empty list of options is none. */
const hasOptions = ({ data }: CatalogNavPill): boolean => hasMembers(data as object | undefined);

/** A pill opens a filter when it brings the filter's options or bears the filter's own name. */
export const opensFacet = (pill: CatalogNavPill): boolean =>
  hasOptions(pill) || !pill.filter || pill.filter === pill.code;

export function facetOfPill(pill: CatalogNavPill, facets: readonly CatalogFacet[] = []): CatalogFacet {
  const { code, type, data } = pill;
  if (hasOptions(pill)) return { code: code || type || "", type, data };
  return facets.find((facet) => facet.code === code) ?? { code };
}

/** Instant has its categories among the other filters. */
const choicesOf = (search: CatalogSearchQuery, filter: string): string[] =>
  filter === CATEGORY && Marketplace.isInstant() ? codesOf(search.f?.[filter]) : choicesIn(search, filter);

/** Some servers write a code as a number. Searches hold texts. */
const codeOf = ({ code }: CatalogNavPill): string => String(code);

/** Whether a search holds the value that a pill stands for. */
export const isChosen = (search: CatalogSearchQuery, pill: CatalogNavPill): boolean =>
  choicesOf(search, pill.filter ?? "").includes(codeOf(pill));

/** The search after a press on a pill that stands for one value. */
export function pillSearch(search: CatalogSearchQuery, pill: CatalogNavPill): CatalogSearchQuery {
  const { filter = "", isSelected, isSingleSelection, parentCode } = pill;
  const code = codeOf(pill);
  if (filter === CATEGORY && !Marketplace.isInstant()) {
    const isTurnedOff = isSelected && choicesIn(search, CATEGORY)[0] === code;
    return withChoices(search, CATEGORY, isTurnedOff ? [] : [code]);
  }
  const hasOwnField = filter === BRAND || filter === FOOD_TAGS;
  const others = choicesOf(search, filter).filter((choice) => choice !== code);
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
