import type { CatalogHit } from "../kit/ProductBox/CatalogHit";

/** Promotion tracking records, which events are made of. */
export type TrackingRecord = Record<string, unknown>;

export interface Spacing {
  top?: number;
  bottom?: number;
}

export interface CmsModuleHeader {
  titleText?: string;
  titleColor?: string;
  titleImageUrl?: string;
  /** Height of the title picture in per cent of its width. */
  ratio?: number;
  linkText?: string;
  linkUrl?: string;
  /** End of the deal countdown, in milliseconds since the epoch. */
  endTime?: number;
  /** A passed end rolls forward by whole days unless this is false. */
  enableRecursive?: boolean;
  timerFontColor?: string;
  timerBgColor?: string;
}

/** What every module may carry beside its own members. */
export interface Frame {
  type?: string;
  moduleHeader?: CmsModuleHeader;
  outerSpacing?: Spacing;
  margin?: Spacing;
  bgColor?: string;
  /** Background inherited from the section. */
  widgetBgColor?: string;
  bgImage?: string;
  textColor?: string;
  widgetCode?: string;
  couponEdge?: { bottom?: { secondaryColor?: string } };
  isCurved?: boolean;
  /** The name of the tab that holds the module, where the section has tabs. */
  tabTitle?: string;
  gapt?: TrackingRecord;
  ed?: TrackingRecord;
}

/** Which products a module shows: by `skus` or `sku`, else from the listing at `productUrl`. */
export interface ProductSource {
  productUrl?: string;
  skus?: readonly string[];
  sku?: string;
  limit?: number;
  baseUrl?: string;
  canonicalUrl?: string;
}

/** One row of a page, of any type. Each component declares the record that it reads beside it. */
export interface CmsModuleItem extends Frame, ProductSource {
  showScrollerArrow?: boolean;
  products?: readonly CatalogHit[];
  modules?: readonly CmsModuleItem[];
  ad?: { id?: string };
  delivery?: { iconUrl?: string; fee?: number; tag?: string };
  isFavorite?: boolean;
  relativeIndex?: number | null;
  widgetGroup?: string;
  outletCode?: string;
}

export interface CmsSection {
  position?: string;
  /** With "tabs" each module has a tab of its own, with "customTabs" each of `tabs` has its modules. */
  sectionLayout?: "tabs" | "customTabs";
  modules?: readonly CmsModuleItem[];
  tabs?: readonly object[];
  bgColor?: string;
  type?: string;
  widgetGroup?: string;
  outletCode?: string;
}

export interface CmsPage {
  data?: readonly CmsSection[];
}

/** The page answer's tracking data, merged into promotion events. */
export interface PageAnalytics {
  ed?: TrackingRecord;
  /** Goes back with the events as it came. */
  td?: unknown;
}
