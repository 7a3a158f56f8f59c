/*
 * Reports a view of a restaurant page to analytics, joining what the loaded restaurant says with
 * how the customer came to it. A second event follows if there are time slots, and last the
 * visit's origin is kept under the outlet code.
 */
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { ModuleHelper } from "../../../src/cms/ModuleHelper";
import { present } from "../../../src/utils/present";
import { FoodAnalytics } from "../FoodAnalytics";
import type { RestaurantPage } from "./RestaurantPage";

/** Once a restaurant is there, and again for each way and time of delivery. */
export function trackPageOutlet({ state, visit }: RestaurantPage): void {
  const { restaurant } = state;
  const { outletCode, context, sourceIsHomeScreen, campaignId } = visit;
  FoodAnalytics.trackPageOutlet({
    outletCode,
    deliveryFee: restaurant.deliveryFee,
    longDistanceFee: restaurant.longDistanceFee,
    distance: restaurant.customerDistance,
    ...ModuleHelper.mapTrackingContext(context, sourceIsHomeScreen),
    closeMsg: restaurant.closeMsg,
    isServiceGuarantee: Boolean(restaurant.misc?.serviceGuarantee?.iconUrl),
    campaignId,
    hasReorder: present(restaurant.orderAgain).length > 0,
    vipMessage: restaurant.vipNudgeMessage || restaurant.vipInfoMessage,
    deliveryType: restaurant.deliveryType,
    isFavorite: restaurant.isFavorite,
  });
  // Missing scheduling info and an empty slots object both give 0 keys, so neither sends the
  // event.
  if (Object.keys(restaurant.schedulingInfo?.slots ?? {}).length > 0) {
    AnalyticsZAT.track("schd_banner_impression");
  }
  // Replaces this outlet's entry only after the events above, so code running during those calls
  // still finds the earlier one.
  FoodAnalytics.outletPrevContextLookup.set(outletCode, { context, sourceIsHomeScreen, campaignId });
}
