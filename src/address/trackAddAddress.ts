/*
 * Sends the same event to both analytics channels when called.
 */
import { Analytics } from "../analytics/Analytics";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";

export function trackAddAddress(): void {
  Analytics.trackAddress("address_add");
  AnalyticsZAT.track("address_add");
}
