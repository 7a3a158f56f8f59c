/*
 * Reports the page view when the page is mounted, and hands out functions that report coupons,
 * rating presses and the version guide. Views go to three trackers, the customer's steps to
 * AnalyticsZAT alone. The functions are made once and read the newest choice and visit through a
 * ref at the moment they are called, so they can be passed to memoised rows without rendering them
 * again.
 */
import { useEffect, useState } from "react";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsBraze } from "../../analytics/AnalyticsBraze";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { attempt } from "../../analytics/harmless";
import { Marketplace } from "../../marketplace/Marketplace";
import { useLatest } from "../../utils/useLatest";
import type { ProductCouponTag } from "../ProductDetailData";
import type { Choice } from "./choice";
import { getCommonTrackingParams, type Visit } from "./tracking";

/**
 * What is given as own is spread last and wins over the common parameters, as ofc does in
 * trackVisit. The parameters are built inside the callback, so an error in building them arises
 * within attempt as well.
 */
const trackPageView = (choice: Choice, visit: Visit, own?: object) =>
  attempt(() => AnalyticsZAT.trackPage("detail", { ...getCommonTrackingParams(choice, visit), ...own }));

/**
 * Tells of the offer the page was opened for, not of the one selected since.
 */
function trackVisit(choice: Choice, visit: Visit): void {
  const { content, product, requestedOfferCode } = choice;
  const { hitId, parentContext } = visit;
  // Counts the first group alone: groups with 3 and 2 options give 3, no group gives 0.
  const variantCount = product.groups[0]?.options.length ?? 0;
  const parameters = {
    hitId,
    previousHitId: parentContext?.previousHitId,
    previousPosition: parentContext?.previousPosition,
    initialOfferCode: requestedOfferCode,
    bestOfferCode: product.offer_code,
    skuConfig: product.sku,
    variantCount,
  };
  Analytics.trackPage("detail", parameters, content);
  AnalyticsBraze.trackPage("detail", {
    sku_config: product.sku,
    offer_id: requestedOfferCode,
    variantCount,
  });
  // The first groceries name the offer that the page was opened for, the main shop its best one.
  void trackPageView(choice, visit, Marketplace.isDaily() ? { ofc: requestedOfferCode } : undefined);
}

/** Another option was chosen and is shown now. */
export function trackOption(choice: Choice, visit: Visit, skuConfig: string): void {
  // The first groceries count the page once, whatever is chosen on it.
  if (!Marketplace.isDaily()) void trackPageView(choice, visit);
  // Unlike the first view, this carries no hit ids or offer codes, just the SKU that was chosen.
  Analytics.trackPage("detail", { skuConfig }, choice.content);
  AnalyticsBraze.trackPage("detail", {
    sku_config: skuConfig,
    offer_id: choice.selectedOffer?.offer_code,
  });
}

/** Reports the visit, and gives what reports the customer's steps on the page, which stays the same throughout. */
export function usePageReports(choice: Choice, visit: Visit) {
  const latest = useLatest({ choice, visit });
  // The empty list of dependencies makes this one report for each mounting; later options go
  // through trackOption.
  useEffect(() => trackVisit(latest.current.choice, latest.current.visit), []);

  // The initialiser of useState runs once, which keeps both the functions and the set of counted
  // coupons for as long as the page is mounted.
  const [reports] = useState(() => {
    const trackedCoupons = new Set<number>();
    // A function rather than a value, since the product and offer may have changed by the time of
    // the report.
    const codes = () => {
      const { product, selectedOffer } = latest.current.choice;
      return { sku: product.sku, ofc: selectedOffer?.offer_code };
    };
    // Clicks pass no position, so ix is undefined for them.
    const trackCoupon = (event: string, coupon: ProductCouponTag, ix?: number) =>
      AnalyticsZAT.track(event, {
        plx: "page_detail",
        code: coupon.discount_tag_code ?? "",
        sku_config: latest.current.choice.selectedOffer?.sku_config,
        ...codes(),
        ix,
      });
    return {
      trackCouponImpression(isVisible: boolean, position: number): void {
        const coupon = latest.current.choice.selectedOffer?.discount_tags?.[position];
        // A coupon is marked only once it is really reported: if position 1 is first announced as
        // hidden and then as visible, the second call sends it and a third does nothing. Positions
        // are what is counted, so a place is reported once, whichever offer is selected.
        if (!isVisible || !coupon || trackedCoupons.has(position)) return;
        trackedCoupons.add(position);
        trackCoupon("coupon_impression", coupon, position);
      },
      trackCouponClick: (coupon: ProductCouponTag) => trackCoupon("coupon_click", coupon),
      trackRatingPress: () => AnalyticsZAT.track("touch_pdprating_icon", codes()),
      // Carries the full common parameters, and like the page view builds them inside attempt.
      trackVersionGuide: () =>
        void attempt(() =>
          AnalyticsZAT.track("version_guide_page", {
            ...getCommonTrackingParams(latest.current.choice, latest.current.visit),
            pn: "page_detail",
            type: "iphone_guide",
          }),
        ),
    };
  });
  return reports;
}

/**
 * Derived from the hook, so a function added there appears here by itself.
 */
export type PageReports = ReturnType<typeof usePageReports>;
