/*
 * Reports a promotion once for each pair of page and target address, until `destroy` is called.
 */
import { AnalyticsZAT } from "./AnalyticsZAT";
import { ImpressionTracker } from "./ImpressionTracker";

export class PromotionImpressionTracker extends ImpressionTracker {
  track(impression: Record<string, unknown>): void {
    if (this.isNew(impression.curl, impression.toURL)) AnalyticsZAT.track("promotion_impression", impression);
  }
}
