/*
 * Reports a static page to the trackers once per mounted component, on the first appearance the
 * navigator announces. The hook subscribes after mounting and unsubscribes on unmount; each
 * appearance runs the reporter, which stops at a ref once it has fired.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsBraze } from "../../analytics/AnalyticsBraze";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { Recommendation } from "../../analytics/Recommendation";
import type { StaticPageData } from "../../catalog/CatalogPageData";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { present } from "../../utils/present";
import { StaticModuleTypes } from "../StaticModuleTypes";

const PAGE_TYPE = "static";

/** The recommendation module reports the page itself. */
const hasRecommendations = ({ data }: StaticPageData) =>
  present(data).some(({ modules }) =>
    present(modules).some(({ type }) => type === StaticModuleTypes.RECOMMENDED_PRODUCTS),
  );

function trackPageView(content: StaticPageData): void {
  const { canonical_url, storeInfo, analytics } = content;
  Analytics.trackPage(PAGE_TYPE, {}, content);
  AnalyticsBraze.trackPage(PAGE_TYPE, { canonical_url });
  AnalyticsZAT.trackPage(PAGE_TYPE, { curl: canonical_url, sc: storeInfo?.storeCode, ed: analytics?.ed });
  // A page holding even one such module is left out here, or it would be counted twice.
  if (!hasRecommendations(content)) Recommendation.track(Recommendation.EVENTS.PAGE_STATIC, content);
}

/** Reports a page the first time that the customer sees it. */
export function usePageView(navigator: ScreenNavigator, content: StaticPageData): void {
  const isTracked = useRef(false);
  // Reads the content of the latest render, so new content needs no new subscription.
  const report = useEffectEvent(() => {
    if (isTracked.current) return;
    // Set before tracking, so a tracker that throws is not tried again on the next appearance.
    isTracked.current = true;
    trackPageView(content);
  });
  useEffect(() => {
    const subscription = navigator.onAppear(() => report());
    return () => subscription.remove();
  }, [navigator]);
}
