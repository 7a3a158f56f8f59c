import type { CatalogListing, CatalogNavPill } from "../../../src/catalog/CatalogPageData";
import type { CmsSection } from "../../../src/cms/CmsPage";
import type { InstantDisplayType } from "../instantConstants";
import type { FloatingCatalogPage } from "./InstantFloatingCatalogButton";

export interface InstantSortAttribute {
  by?: string;
  dir?: "asc" | "desc";
  title?: string;
  isSelected?: boolean;
}

export interface InstantFilterOption {
  code: string | number;
  title?: string;
  count?: number;
}

/** The ends of a price range: what there is, and what the customer has set. */
export interface InstantPriceBounds {
  minDefault?: number;
  maxDefault?: number;
  minUser?: number;
  maxUser?: number;
}

/** Something to narrow a listing by. Its code is a key of the search's `f`. */
export interface InstantFilterAttribute {
  code: string;
  title?: string;
  options?: readonly InstantFilterOption[];
  /** Of a price, in place of options. */
  data?: InstantPriceBounds;
}

export interface InstantCustomPill extends InstantPriceBounds {
  /** See `InstantFilterPillTypes`. */
  type?: string;
  title?: string;
  attributeCode: string;
  /** What a "single" pill switches on and off. */
  optionCode?: string | number;
  isSelected?: boolean;
  /** Of a "dropdown". */
  countSelected?: number;
  options?: readonly InstantFilterOption[];
}

/** Leads to another shelf: from the side bar, or from the list behind the sticky one. */
export interface InstantNavPill extends CatalogNavPill {
  /** In place of all filters. */
  f?: Readonly<Record<string, unknown>>;
  /** Addresses of pictures; the second is cut out and moves. */
  imageKey?: string;
  imageKeyV2?: string;
}

/** A listing of the instant marketplace: a page of rows, some of which hold products. */
export interface InstantListing extends Omit<CatalogListing, "navPills"> {
  results?: readonly CmsSection[];
  filterAttributes?: readonly InstantFilterAttribute[];
  filterAttributesSelectedCount?: number;
  sortAttributes?: readonly InstantSortAttribute[];
  customPills?: readonly InstantCustomPill[];
  navPills?: readonly InstantNavPill[];
  displayType?: InstantDisplayType;
  bgColor?: string;
  whCode?: string;
  /** How many rows of what goes with an added product it may show. */
  postATCCMSLimit?: number;
  /** A page that a button over the rows opens. */
  floatingButton?: FloatingCatalogPage;
}
