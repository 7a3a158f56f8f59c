import type { AdRecord } from "../../../analytics/AnalyticsAds";
import type { AdLabel } from "../../../kit/Sponsored";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import type { CmsModuleItem, TrackingRecord } from "../../CmsPage";

/** Whose advertisement it is. */
export interface AdHeader extends AdRecord {
  /** The logo. */
  image?: string;
  title?: string;
  subtitle?: string;
  /** A catalog path. */
  link?: string;
}

export interface AdProduct extends AdRecord {
  image?: string;
  title?: string;
  price?: number;
  salePrice?: number | null;
  flags?: readonly string[];
  link?: string;
  gapt?: TrackingRecord;
}

export interface AdBrandBanner extends AdRecord {
  image?: string;
}

export interface AdProductsRow extends Omit<CmsModuleItem, "products"> {
  header?: AdHeader;
  label?: AdLabel;
  products?: readonly AdProduct[];
  /** With a picture the row is a brand's advertisement. */
  banner?: AdBrandBanner;
}

export function openAdPage(navigator: ScreenNavigator, link?: string): void {
  if (link) void navigator.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured: link } });
}
