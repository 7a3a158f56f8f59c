import type { CatalogSearchQuery } from "../../../src/catalog/CatalogPageData";
import { codesOf } from "../../../src/catalog/filters/searchChanges";
import { FilterTypes } from "../../../src/store/statuses";
import { isRecord } from "../../../src/utils/isRecord";
import { toAmount } from "../../../src/utils/toAmount";

type Search = CatalogSearchQuery;

/** These have a field of their own among the filters; all others stand in its `dynamicFilters`. */
const ownFields: readonly string[] = [FilterTypes.BRAND, FilterTypes.PARTNER];

const dynamicFiltersOf = ({ f }: Search) => (isRecord(f?.dynamicFilters) ? f.dynamicFilters : {});

/** Begins at the first page: what was loaded further on belongs to another search. */
export const withFilters = (search: Search, filters: Record<string, unknown>): Search => ({
  ...search,
  f: { ...search.f, ...filters },
  page: 1,
});

export const withChoice = (search: Search, filter: string, codes: readonly string[]): Search =>
  withFilters(
    search,
    ownFields.includes(filter)
      ? { [filter]: codes }
      : { dynamicFilters: { ...dynamicFiltersOf(search), [filter]: codes } },
  );

/** What is chosen of a filter: an empty list counts, wherever it stands first. */
export const choicesOf = (search: Search, filter: string): string[] =>
  codesOf(search.f?.[filter] ?? dynamicFiltersOf(search)[filter]);

export interface PriceRange {
  min: number;
  max: number;
}

/** Of a price filter; some listings have no range. */
export function rangeOf(data: unknown): PriceRange | undefined {
  const [min, max] = isRecord(data) ? [toAmount(data.min), toAmount(data.max)] : [];
  return min === undefined || max === undefined ? undefined : { min, max };
}

export const chosenPrices = ({ f }: Search): Partial<PriceRange> => ({
  min: toAmount(f?.priceMin),
  max: toAmount(f?.priceMax),
});
