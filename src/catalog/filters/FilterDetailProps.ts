import type { CatalogSearchQuery } from "../CatalogPageData";

/** What opens a screen for one filter, of whatever kind. */
export interface FilterDetailProps {
  search: CatalogSearchQuery;
  /** The filter's options, as the server describes them. */
  data?: unknown;
  code: string;
  canonicalUrl?: string;
  /** The screen closes when this resolves and stays open, with its choice, when it rejects. */
  onApplyFilter: (search: CatalogSearchQuery) => Promise<unknown>;
  isOverlay?: boolean;
  isSingleSelection?: boolean;
  /** The opener has the search options of a food listing. */
  selectedFromItem?: boolean;
  /** Heads the screen. */
  filterName?: string;
}
