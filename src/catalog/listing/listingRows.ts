import type { CatalogHit } from "../../kit/ProductBox/CatalogHit";
import type { CrossMPHit } from "../../kit/ProductBox/CrossMPHit";
import { FilterTypes } from "../../store/statuses";
import { hasMembers } from "../../utils/hasMembers";
import type { CatalogFacet, MidRollFilterInfo } from "../CatalogPageData";
import { ratingBounds } from "../filters/RatingSlider";

export type Tile = CatalogHit | CrossMPHit;

export interface TileRow {
  rowData: readonly Tile[];
  /** Its number among the rows of tiles, from 0. */
  rowIndex: number;
}

export interface FilterRow {
  rowType: "filter";
  filterInfo: MidRollFilterInfo;
  viewAllData?: CatalogFacet;
  /** How many tiles stand above it. */
  filterPosition: number;
  midRollFilterOptions: Readonly<Record<string, unknown>>;
}

export type ListingRow = TileRow | FilterRow;

export const isFilterRow = (row: ListingRow): row is FilterRow => "rowType" in row;

/** The hits, with the other marketplace's box among them. */
export function tilesOf(hits: readonly CatalogHit[], mpHits?: CrossMPHit): readonly Tile[] {
  if (!hasMembers(mpHits) || hits.length === 0) return hits;
  const before = mpHits.position ?? 1;
  return [...hits.slice(0, before), mpHits, ...hits.slice(before)];
}

export const getProductBoxRows = (tiles: readonly Tile[], perRow: number): TileRow[] =>
  Array.from({ length: Math.ceil(tiles.length / perRow) }, (_, rowIndex) => ({
    rowData: tiles.slice(rowIndex * perRow, (rowIndex + 1) * perRow),
    rowIndex,
  }));

/** Tiles are counted from 1. */
export const getFinalProductIndex = (rowIndex: number, place: number, perRow: number): number =>
  rowIndex * perRow + place + 1;

/** What a card offers, for reports. Nothing for one that can't be drawn. */
function optionsOf({ type, filters }: MidRollFilterInfo): FilterRow["midRollFilterOptions"] | undefined {
  if (type === FilterTypes.PRICE) return { min: undefined, max: undefined };
  if (type === FilterTypes.PRODUCT_RATING) return ratingBounds;
  if (!Array.isArray(filters) || !filters.every((option) => option?.filter && option.text)) return undefined;
  return Object.fromEntries(filters.map(({ filter }, index) => [index + 1, filter]));
}

/** The rows of tiles with the filter cards between them. A card too far down for the rows there are is left out. */
export function getProductBoxRowsAndFilters(
  tileRows: readonly TileRow[],
  filters: readonly MidRollFilterInfo[],
  facets: readonly CatalogFacet[],
  perRow: number,
): ListingRow[] {
  const rows: ListingRow[] = [...tileRows];
  for (const [index, filterInfo] of filters.entries()) {
    const before = (filterInfo.app_position ?? 0) - 1;
    const midRollFilterOptions = optionsOf(filterInfo);
    if (before < 0 || rows.length < before || !midRollFilterOptions) continue;
    rows.splice(before, 0, {
      rowType: "filter",
      filterInfo,
      viewAllData: facets.find(({ code }) => code === filterInfo.type),
      filterPosition: perRow * (before - index),
      midRollFilterOptions,
    });
  }
  return rows;
}
