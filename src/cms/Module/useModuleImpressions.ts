/*
 * Reports a row once, when it is drawn, its screen is active and it is either seen or in an open
 * tab. The last visibility is kept in a ref, and the newest props are read at the moment of the
 * check. Both the list's reports and the end of each render lead to that same check, which then
 * calls the tracker of the row's type, if it has one, and after it the general promotion tracker.
 */
import { useCallback, useEffect, useRef } from "react";
import { FoodAnalytics } from "../../../marketplaces/food/FoodAnalytics";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { useLatest } from "../../utils/useLatest";
import { ModuleHelper } from "../ModuleHelper";
import { isFirstTime } from "../rowMemory";
import { ModuleUtil, StaticModuleTypes } from "../StaticModuleTypes";
import type { ModuleProps } from "./Module";

const { FOOD_OUTLET, FOOD_DISH, INSTANT_PRODUCT_BOX } = StaticModuleTypes;

/** One promotion impression for the whole row, of the types that don't report their own. */
function trackModuleImpression({ item, canonicalUrl, analytics, isReportedByHolder }: ModuleProps): void {
  if (isReportedByHolder || ModuleUtil.isSelfTracked(item.type ?? "")) return;
  Analytics.trackGapt({ type: "impression", data: item, fromUrl: canonicalUrl, analytics });
}

function trackRestaurantImpression({ item, index, canonicalUrl, context, isHomeScreen }: ModuleProps): void {
  const { source, pageName } = ModuleHelper.mapTrackingContext(context, isHomeScreen);
  const { relativeIndex, widgetGroup, outletCode, delivery, ad, isFavorite } = item;
  // A test of the type, not of truth, keeps a `relativeIndex` of 0: group "g" then gives "g/0".
  // Without a number, index 3 gives "search/3".
  FoodAnalytics.trackOutletImpression({
    outletCode,
    widgetId: typeof relativeIndex === "number" ? `${widgetGroup}/${relativeIndex}` : `search/${index}`,
    canonicalUrl,
    source,
    pageName,
    position: index,
    widgetName: null,
    campaignId: ad?.id,
    isServiceGuarantee: Boolean(delivery?.iconUrl),
    deliveryFee: delivery?.fee,
    isFavorite,
  });
}

/** What tracking reads of an instant product. */
interface InstantHit {
  index?: number;
  sku?: string;
  is_buyable?: boolean;
  label?: { code?: string; type?: string };
  lockedProductDetails?: { modal?: { trackingCode?: string } };
}

function trackInstantProductsImpressions({ item, parentContext }: ModuleProps): void {
  for (const product of (item.products ?? []) as readonly InstantHit[]) {
    const { code, type } = product.label ?? {};
    const trackingCode = product.lockedProductDetails?.modal?.trackingCode;
    // Only an explicit `false` in `is_buyable` sets `oos`; a missing value does not. An empty code
    // or type leaves its key out of the event altogether.
    AnalyticsZAT.track("product_impression", {
      ix: product.index,
      sku: product.sku,
      phid: parentContext?.previousHitId ?? "",
      oos: product.is_buyable === false,
      ...(code && { lbc: code }),
      ...(type && { lt: type }),
      ...(trackingCode && { lcksku: trackingCode }),
      plx: "page_catalog",
    });
  }
}

const ownImpressions: Readonly<Record<string, (props: ModuleProps) => void>> = {
  [FOOD_OUTLET]: trackRestaurantImpression,
  [FOOD_DISH]: trackRestaurantImpression,
  [INSTANT_PRODUCT_BOX]: trackInstantProductsImpressions,
};

/**
 * Reports a row the first time that it has been seen, and draws nothing again for it. Answers the function that
 * takes the list's reports.
 */
export function useModuleImpressions(props: ModuleProps, isDrawn: boolean): (isSeen: boolean) => void {
  const latest = useLatest({ props, isDrawn });
  const isSeen = useRef(false);
  const report = useCallback(() => {
    const { item, isActiveScreen = true, isActiveTab } = latest.current.props;
    if (!latest.current.isDrawn || !isActiveScreen || !(isSeen.current || isActiveTab)) return;
    if (!isFirstTime(item, "moduleImpression")) return;
    ownImpressions[item.type ?? ""]?.(latest.current.props);
    trackModuleImpression(latest.current.props);
  }, []);
  // Without a dependency list this runs after each render. A row seen while its products were
  // still loading is thus reported once `isDrawn` turns true, with no need for a second report
  // from the list.
  useEffect(report);
  return useCallback(
    (isSeenNow) => {
      // Stored before the call, as `report` reads the ref and takes no argument.
      isSeen.current = isSeenNow;
      report();
    },
    [report],
  );
}
