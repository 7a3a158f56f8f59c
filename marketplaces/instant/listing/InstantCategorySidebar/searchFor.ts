import type { CatalogSearchQuery } from "../../../../src/catalog/CatalogPageData";
import { codesOf } from "../../../../src/catalog/filters/searchChanges";
import type { InstantNavPill } from "../InstantListing";

/**
 * The search behind a tile of the side bar: its own filters, or its shelf without what narrowed the last one down.
 * `isMarked` leaves the shelf for the one above it.
 */
export function searchFor(navPill: InstantNavPill, search: CatalogSearchQuery, isMarked: boolean) {
  const { f, filter = "", parentCode, code } = navPill;
  if (f && Object.keys(f).length > 0) return { ...search, f };
  const kept = Object.entries(search.f ?? {}).filter(([key]) => !key.includes("filter_attr_"));
  const others = codesOf(search.f?.[filter]).filter((one) => one !== String(code));
  return {
    ...search,
    f: { ...Object.fromEntries(kept), [filter]: isMarked ? others : [parentCode, code] },
  };
}
