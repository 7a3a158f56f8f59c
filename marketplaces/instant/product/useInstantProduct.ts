/*
 * Loads a product's details and reports a page view when new details arrive. The sku to fetch lies
 * in a ref that the loader reads when it runs, so another product can be loaded in place without
 * the page being opened again. `retry` is the same reload with the sku chosen last.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { AnalyticsBraze } from "../../../src/analytics/AnalyticsBraze";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { useRecord } from "../../../src/api/useRecord";
import type { ParentContext } from "../../../src/kit/ProductBox";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { ScreenState } from "../../../src/store/states";
import { InstantCatalogService } from "../catalog/InstantCatalogService";
import type { InstantProductDetails } from "../catalog/InstantProductDetails";

export interface OpenedInstantProduct {
  sku: string;
  /** Of the label that it was opened from. */
  discountCode?: string;
  parentContext?: ParentContext & {
    assetCode?: string;
    recTabCode?: string;
    /** Where recommendations put it. */
    parentNavigator?: ScreenNavigator;
  };
  /** Of the page that it was opened from. */
  analytics?: { td?: unknown };
}

/** A product's page, and from there on the product that the customer chooses instead. */
export function useInstantProduct({
  sku,
  discountCode,
  parentContext = {},
  analytics,
}: OpenedInstantProduct) {
  const chosen = useRef(sku);
  const { data, screenState, message, load } = useRecord<InstantProductDetails>(
    () => InstantCatalogService.getProductDetails({ sku: chosen.current, discountCode }),
    sku,
  );
  // The ref has to be set before `load`, or the loader could still fetch the former sku. If
  // choosing "B" on the page of "A" fails, `retry` asks for "B" again.
  const reloadProduct = (next: string) => {
    chosen.current = next;
    void load(data ? ScreenState.RELOADING : ScreenState.LOADING);
  };

  // Being an effect event, it reads the current `parentContext` and `analytics` without making the
  // effect depend on them. As dependencies they could send the page view again on a mere render,
  // since the default `{}` is a new object each time.
  const report = useEffectEvent((product: InstantProductDetails) => {
    const { label, lockedProductDetails: lock, whCode } = product;
    const { ix, plx, previousHitId: phid, recTabCode } = parentContext;
    const lcksku = lock?.modal?.trackingCode;
    AnalyticsZAT.trackPage("detail", {
      ...{ sc: "", ix, plx, sku: product.sku, phid, whCode },
      ...(label?.code && { lbc: label.code }),
      ...(label?.type && { lt: label.type }),
      ...(lcksku && { lcksku }),
      ...(analytics?.td != null && { td: analytics.td }),
      ...(recTabCode && { recTabCode }),
    });
    AnalyticsBraze.trackPage("detail", { sku: product.sku });
  });
  useEffect(() => {
    // Nothing is reported before there are details.
    if (data) report(data);
  }, [data]);

  return { data, screenState, message, reloadProduct, retry: () => reloadProduct(chosen.current) };
}
