import { AnalyticsZAT } from "./AnalyticsZAT";

export interface GroceryProductImpression {
  ix?: number;
  sku?: string;
  psku?: string;
  curl?: string;
  deliverySlot?: string;
  widgetId?: string;
  pageNum?: number;
}

/** The grocery marketplace's own events. */
export const GroceryAnalytics = {
  trackProductImpression(impression: GroceryProductImpression): void {
    AnalyticsZAT.track("product_impression", { ...impression });
  },
};
