import type { CategoryNavigationStructure } from "../../marketplaces/daily/listing/CategoryNavigationStructure";
import type { CmsPage, CmsSection, PageAnalytics } from "../cms/CmsPage";
import type { CatalogHit } from "../kit/ProductBox/CatalogHit";
import type { CrossMPHit } from "../kit/ProductBox/CrossMPHit";
import type { StoreInfo } from "../navigation/storeInfo";
import type { ProductDetailData } from "../product/ProductDetailData";
import type { AnimatedSearchConfig } from "../search/SearchBarButton";
import type { QuickFilter } from "./HybridPLP/QuickFilter";

/** A search, as the server describes it. A changed copy is posted back whole for other hits. */
export interface CatalogSearchQuery {
  page?: number;
  limit?: number;
  q?: string;
  /** Groceries say `null` where they are in the shop's own order. */
  sort?: { by?: string; dir?: "asc" | "desc" } | null;
  category?: readonly string[];
  brand?: readonly string[];
  tags?: readonly string[];
  /** By facet: its chosen options, or the ends of a range. */
  f?: Readonly<Record<string, unknown>>;
  type?: string;
  excludeOutletCodes?: readonly string[];
  filterKey?: readonly string[];
  [other: string]: unknown;
}

export interface CatalogFacet {
  code: string;
  name?: string;
  type?: string;
  data?: unknown;
}

export interface CatalogNavPill {
  code: string;
  name?: string;
  filterName?: string;
  type?: string;
  filter?: string;
  isSelected?: boolean;
  isSingleSelection?: boolean;
  parentCode?: string;
  isSticky?: boolean;
  data?: unknown;
  id?: string | number;
}

export interface MidRollFilterInfo {
  type?: string;
  /** The row before which the card stands, counted from 1. */
  app_position?: number;
  filters?: readonly { filter?: string; text?: string }[];
  /** Heads the card in place of the filter's name. */
  title?: string;
}

/** One way to narrow a food listing, in the server's own order. */
export interface SearchOption extends Partial<CatalogFacet> {
  type?: string;
}

export interface Brand {
  code: string;
  name: string;
  /** How many of its products the listing has. */
  count?: number;
}

/** A page of a listing's brands: all of them, or those that match a text. */
export interface BrandsPage {
  popularBrands?: readonly Brand[];
  regularBrands?: readonly Brand[];
  brands?: readonly Brand[];
  brandFilters?: { lastPage?: boolean };
}

export interface PageEnvelope {
  /** The page's path. */
  canonical_url?: string;
  /** The store that the page belongs to. */
  storeInfo?: StoreInfo;
  analytics?: PageAnalytics;
  /** Of the food home: true on the complete answer. */
  isCompleteResponse?: boolean;
  searchPlaceholderConfig?: AnimatedSearchConfig;
  /** The text of a page that is shown as a web page. */
  html?: string;
}

export interface StaticPageData extends PageEnvelope, CmsPage {
  type: "static";
}

export interface CatalogListing extends PageEnvelope {
  type?: "catalog";
  hits?: readonly CatalogHit[];
  nbHits?: number;
  nbPages?: number;
  search?: CatalogSearchQuery;
  facets?: readonly CatalogFacet[];
  navPills?: readonly CatalogNavPill[];
  hideNavPills?: boolean;
  searchOptions?: readonly SearchOption[];
  quickFilters?: readonly QuickFilter[];
  midRollFilters?: readonly MidRollFilterInfo[];
  /** Modules above the tiles, below them, and at the top of a row of them. */
  cms?: CmsPage;
  bottomCms?: CmsPage;
  inlineCms?: Readonly<Record<string, readonly CmsSection[]>>;
  /** Food: restaurants and dishes, in place of tiles. */
  results?: readonly CmsSection[];
  viewType?: string;
  mpHits?: CrossMPHit;
  breadcrumbs?: unknown;
  meta?: { title?: string };
  searchEngine?: string;
  /** Groceries only. */
  categoryNavigationStructure?: CategoryNavigationStructure | null;
}

/** The answer for a page of the shop: a page of modules, a listing or a product. */
export type CatalogPageData =
  | StaticPageData
  | (CatalogListing & { type: "catalog" })
  | ProductDetailData
  | (PageEnvelope & { type?: never });
