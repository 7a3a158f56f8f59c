import type { AdRecord } from "../../../analytics/AnalyticsAds";
import type { AdLabel } from "../../../kit/Sponsored";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import type { Frame, TrackingRecord } from "../../CmsPage";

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

export interface AdProductsRow extends Frame {
  header?: AdHeader;
  label?: AdLabel;
  products?: readonly AdProduct[];
  /** Of the list alone: with a picture it becomes a brand's advertisement. */
  banner?: AdBrandBanner;
}

export function openAdPage(navigator: ScreenNavigator, link?: string): void {
  if (link) void navigator.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured: link } });
}
