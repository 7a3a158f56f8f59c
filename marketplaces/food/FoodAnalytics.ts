import { AnalyticsAdjust } from "../../src/analytics/AnalyticsAdjust";
import { AnalyticsBraze } from "../../src/analytics/AnalyticsBraze";
import { AnalyticsBridge } from "../../src/analytics/AnalyticsBridge";
import { AnalyticsHelper } from "../../src/analytics/AnalyticsHelper";
import { AnalyticsZAT } from "../../src/analytics/AnalyticsZAT";
import { getSelectedAddressCode } from "../../src/marketplace/requestContext";

export interface OutletImpression {
  outletCode?: string;
  widgetId?: string;
  canonicalUrl?: string;
  source?: string | null;
  pageName?: string;
  position?: number;
  widgetName?: string | null;
  campaignId?: string;
  isServiceGuarantee?: boolean;
  deliveryFee?: number;
  isFavorite?: boolean;
}

/** The food marketplace's own events. */
export const FoodAnalytics = {
  trackPageCatalog(params: { canonicalUrl?: string }): void {
    AnalyticsBridge.track("page_catalog", { addressCode: getSelectedAddressCode(), ...params });
    AnalyticsBraze.trackPage("catalog", params);
    AnalyticsAdjust.track("catalog");
  },

  trackOutletImpression(impression: OutletImpression): void {
    AnalyticsZAT.track("outlet_impression", {
      aid: impression.outletCode,
      wid: impression.widgetId,
      curl: impression.canonicalUrl,
      toUrl: "",
      src: impression.source,
      pn: impression.pageName,
      ix: impression.position,
      wn: impression.widgetName,
      sg: impression.isServiceGuarantee,
      df: impression.deliveryFee,
      fav: impression.isFavorite,
      ...(impression.campaignId && { admonid: impression.campaignId }),
    });
  },

  /** One event for each promotion that stands anywhere in the banners. */
  trackGridGaptImpression(banners: unknown, curl = "", toUrl = ""): void {
    for (const promotion of AnalyticsHelper.searchFlattenDeep(banners, "gapt")) {
      const { assetList, positionList } = AnalyticsHelper.getAssetsAndWidgetList([promotion]);
      AnalyticsZAT.track("banner_impression", { aid: assetList[0], wid: positionList[0], curl, toUrl });
    }
  },
};
