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
  /** End of the deal countdown, in milliseconds. */
  endTime?: number;
  /** A passed end rolls forward by whole days unless this is false. */
  enableRecursive?: boolean;
  timerFontColor?: string;
  timerBgColor?: string;
}

/** One row of a page. Each type adds the members that its component reads. */
export interface CmsModuleItem {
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
  showScrollerArrow?: boolean;
  couponEdge?: { bottom?: { secondaryColor?: string } };
  isCurved?: boolean;
  products?: readonly CatalogHit[];
  productUrl?: string;
  skus?: readonly string[];
  sku?: string;
  limit?: number;
  baseUrl?: string;
  canonicalUrl?: string;
  modules?: readonly CmsModuleItem[];
  tabTitle?: string;
  gapt?: TrackingRecord;
  ed?: TrackingRecord;
  ad?: { id?: string };
  delivery?: { iconUrl?: string; fee?: number };
  isFavorite?: boolean;
  relativeIndex?: number | null;
  widgetGroup?: string;
  outletCode?: string;
}

export interface CmsSection {
  position?: string;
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
  td?: TrackingRecord;
}
