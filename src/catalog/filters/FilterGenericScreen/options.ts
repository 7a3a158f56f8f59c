/*
 * Translates between the server's filter data, the rows of a list and the search. Sorting is
 * treated apart throughout: its entries have no code, so an id is made from field and direction,
 * and the same id is used to find the entry again. Other filters go by their codes and leave
 * reading and writing the search to searchChanges.
 */
import { FilterTypes } from "../../../store/statuses";
import { present } from "../../../utils/present";
import type { CatalogSearchQuery } from "../../CatalogPageData";
import { choicesIn, withChoices } from "../searchChanges";

/** One value of a filter, as the server lists it; values of a category stand in a tree. */
interface FacetValue {
  code?: string | number;
  name?: string;
  count?: number;
  children?: readonly (FacetValue | null)[] | null;
}

/** An order that the server offers. */
export interface SortEntry {
  name?: string;
  sortBy?: string;
  sortDir?: "asc" | "desc";
  isSelected?: boolean;
}

export interface Option {
  id: string;
  text: string;
}

const SORT = "sort";

/**
 * Data of unknown shape is taken as a list only if it is an array; anything else gives no entries
 * instead of an error.
 */
const listOf = <Entry>(data: unknown) => present(Array.isArray(data) ? (data as Entry[]) : []);

/**
 * A parent comes right before its children: A with A1 and A2, then B, gives A, A1, A2, B.
 */
const flat = (values: FacetValue[]): FacetValue[] =>
  values.flatMap((value) => [value, ...flat(present(value.children))]);

/**
 * price and asc give price_asc, price alone gives price without a trailing underscore, and neither
 * gives an empty text.
 */
const sortId = (by = "", dir = "") => [by, dir].filter(Boolean).join("_");

export function readOptions(code: string, data: unknown, withCounts = true): Option[] {
  if (code === SORT) {
    return listOf<SortEntry>(data).map(({ name, sortBy, sortDir }) => ({
      id: sortId(sortBy, sortDir),
      text: name ?? "",
    }));
  }
  // Code 12, name Red and count 3 give the id "12" and the text "Red (3)". A count of 0 is left
  // out.
  return flat(listOf<FacetValue>(data)).map((value) => ({
    id: String(value.code ?? value.name ?? ""),
    text: `${value.name ?? value.code ?? ""}${withCounts && value.count ? ` (${value.count})` : ""}`,
  }));
}

export function chosenIds(search: CatalogSearchQuery, code: string, data: unknown): string[] {
  if (code !== SORT) return choicesIn(search, code);
  // The entry that the server marks as selected wins over the order in the search.
  const current = listOf<SortEntry>(data).find(({ isSelected }) => isSelected);
  return [current ? sortId(current.sortBy, current.sortDir) : sortId(search.sort?.by, search.sort?.dir)];
}

export function withOptions(
  search: CatalogSearchQuery,
  code: string,
  data: unknown,
  ids: readonly string[],
): CatalogSearchQuery {
  if (code !== SORT) return withChoices(search, code, ids);
  // The order is already in force, so the very same search object is returned.
  if (ids.includes(sortId(search.sort?.by, search.sort?.dir))) return search;
  const chosen = listOf<SortEntry>(data).find(({ sortBy, sortDir }) => ids.includes(sortId(sortBy, sortDir)));
  // When no entry matches, as with no ids at all, sort becomes undefined and the search has no
  // order of its own.
  return { ...search, sort: chosen && { by: chosen.sortBy, dir: chosen.sortDir } };
}

/** A listing stands in one category. */
export const takesOne = (code: string) => code === FilterTypes.CATEGORY || code === SORT;
