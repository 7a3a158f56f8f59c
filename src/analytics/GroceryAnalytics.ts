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
  trackCarouselImpression(
    widgetCode: string,
    productUrl: string | undefined,
    skus: readonly string[],
    deliverySlot?: string,
  ): void {
    AnalyticsZAT.track("carousel_impression", { widgetId: widgetCode, curl: productUrl, skus, deliverySlot });
  },

  trackProductImpression(impression: GroceryProductImpression): void {
    AnalyticsZAT.track("product_impression", { ...impression });
  },

  /** The position is in the server's scale. */
  trackAddressCreated(lat?: number, lng?: number): void {
    AnalyticsZAT.track("address_created", { lat, lng });
  },
};
