/*
 * Reports each product once per tracker, either straight to `AnalyticsZAT` or through
 * `GroceryAnalytics`, which adds the delivery slot.
 */
import { Marketplace } from "../marketplace/Marketplace";
import { AnalyticsZAT } from "./AnalyticsZAT";
import { GroceryAnalytics, type GroceryProductImpression } from "./GroceryAnalytics";
import { ImpressionTracker } from "./ImpressionTracker";

export class ProductImpressionTracker extends ImpressionTracker {
  /**
   * Chosen when the tracker is made and kept for its life; both methods share this key and one
   * memory.
   */
  private readonly keyField = Marketplace.isGrocery() ? "sku" : "offerCode";

  track(impression: Record<string, unknown>): void {
    if (this.isNew(impression[this.keyField])) AnalyticsZAT.track("product_impression", impression);
  }

  trackGroceryProducts(impression: GroceryProductImpression & { offerCode?: string }): void {
    if (this.isNew(impression[this.keyField])) GroceryAnalytics.trackProductImpression(impression);
  }
}
