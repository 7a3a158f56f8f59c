import type { HTOrderData } from "../orders/HTOrderData";
import type { HTProductData } from "./HTProductData";
import type { HTStoreData } from "./HTStoreData";

export interface HTDepartment {
  departmentCode?: string;
  title?: string;
  imageIcon?: string;
}

export interface HTBannerData {
  imageUrl: string;
  /** Its parameter "screen" says what it opens, whatever its host. */
  linkUrl?: string;
  /** The picture's height in per cent of its width. */
  ratio?: number;
  /** What the picture says, for who doesn't see it. */
  altText?: string;
  gapt?: { name?: string };
}

export interface HTSuperCategory {
  type?: string;
  superCategoryCode: string;
  title?: string;
  iconImage?: string;
}

export interface HTSuggestion {
  /** "suggestionModule" for the server's; the customer's own searches have none. */
  type?: string;
  /** What is searched for. */
  q: string;
  /** What is shown. */
  text: string;
}

/** A row of a page that the server describes. `type` says what it shows; see HTWidgetType. */
export interface HTWidgetData {
  type?: string;
  widgetCode?: string;
  moduleHeader?: { titleText?: string };
  showViewMore?: boolean;
  numPerRow?: number;
  numPerColumn?: number;
  numPerView?: number;
  innerSpacing?: number;
  outerSpacing?: { top?: number; bottom?: number };
  borderRadius?: number;
  departments?: readonly HTDepartment[];
  banners?: readonly HTBannerData[];
  superCategories?: readonly HTSuperCategory[];
  stores?: readonly HTStoreData[];
  products?: readonly HTProductData[];
  suggestions?: readonly HTSuggestion[];
  orders?: readonly HTOrderData[];
  /** Of "searchQueryResults": stores or categories. */
  results?: readonly (HTStoreData | HTSuperCategory)[];
}

/** A store with those of its products that were searched for. */
export interface HTGroupedStore extends HTStoreData {
  /** What it costs to have something brought. */
  deliveryFee?: number;
  products?: readonly HTProductData[];
}

/** A widget, or several of them. */
export type HTContentEntry = HTWidgetData & { modules?: readonly HTWidgetData[] };

/** What is in `results` depends on what was searched for. */
export interface HTContentSearchData<Entry = HTContentEntry> {
  results?: readonly Entry[];
  /** The search as the server ran it; pages count from 1. */
  search?: { page?: number };
  nbPages?: number;
  /** Of "grouped_product", with every page: by which categories the stores can be narrowed down. */
  superCategories?: readonly HTSuperCategory[];
}
