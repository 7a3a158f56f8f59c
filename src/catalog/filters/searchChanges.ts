import { FilterTypes } from "../../store/statuses";
import type { CatalogSearchQuery } from "../CatalogPageData";

// A search is never built anew: what the server sent is copied, whatever else it holds, with one field replaced.

type Search = CatalogSearchQuery;

const { CATEGORY, BRAND, FOOD_TAGS, PRICE, PRODUCT_RATING } = FilterTypes;
/** These have a field of their own; all others stand in the search's map of filters. */
const ownFields: readonly string[] = [CATEGORY, BRAND, FOOD_TAGS];

export interface Range {
  min?: string | number | null;
  max?: string | number | null;
}

/** Choices come as a list of codes, or as one code. */
export const codesOf = (value: unknown): string[] =>
  (Array.isArray(value) ? value : [value]).flatMap((code) =>
    typeof code === "string" || typeof code === "number" ? String(code) : [],
  );

export const choicesIn = (search: Search, filter: string): string[] =>
  codesOf(ownFields.includes(filter) ? search[filter] : search.f?.[filter]);

export const withFilter = (search: Search, filter: string, value: unknown): Search => ({
  ...search,
  f: { ...search.f, [filter]: value },
});

export function withoutFilter(search: Search, filter: string): Search {
  const { [filter]: _, ...f } = search.f ?? {};
  return { ...search, f };
}

/** Of a filter that is either on or off. */
export const isOn = ({ f }: Search, filter: string): boolean => codesOf(f?.[filter])[0] === "1";

export const withChoices = (search: Search, filter: string, choices: readonly string[]): Search =>
  ownFields.includes(filter) ? { ...search, [filter]: choices } : withFilter(search, filter, choices);

export function rangeIn(search: Search, filter: typeof PRICE | typeof PRODUCT_RATING): Range | undefined {
  const range = search.f?.[filter];
  return typeof range === "object" && range !== null ? range : undefined;
}

export const toggle = (choices: readonly string[], code: string): string[] =>
  choices.includes(code) ? choices.filter((choice) => choice !== code) : [...choices, code];

/** A changed search begins anew: what further pages leave out because it is already listed counts again. */
export function firstPageOf({ excludeOutletCodes: _, ...search }: Search): Search {
  return { ...search, page: 1 };
}

const isFilled = (value: unknown): boolean =>
  typeof value === "object" && value !== null
    ? Object.values(value).some(isFilled)
    : value !== undefined && value !== null && value !== "";

/** Whether anything narrows the search down. */
export const isFiltered = (search: Search): boolean =>
  [...Object.values(FilterTypes), "f"].some((field) => isFilled(search[field]));
