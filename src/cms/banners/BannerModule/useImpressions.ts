import { useEffect, useRef, useState } from "react";
import { Analytics } from "../../../analytics/Analytics";
import { AnalyticsHelper } from "../../../analytics/AnalyticsHelper";
import { rowMemory } from "../../rowMemory";
import type { CmsBanner } from "../CmsBanner";
import type { BannerModuleProps } from "./BannerModule";
import { bannersOf, carouselLayout, getScrollerGroups, rowWidth, scrollerLayout } from "./layouts";

/** The numbers of what a row has reported. */
const useReported = ({ data }: BannerModuleProps, name: string) =>
  useState(() => rowMemory(data, name, () => new Set<number>()))[0];

const reportBanner = (banner: CmsBanner, { canonicalUrl, analytics }: BannerModuleProps) =>
  Analytics.trackGapt({
    type: "impression",
    data: banner,
    fromUrl: canonicalUrl,
    toUrl: banner.linkUrl,
    analytics,
  });

const firstOnes = (count: number) => Array.from({ length: count }, (_, index) => index);

/** Reports each banner of a carousel once. One without promotion records may still get them from an ad server. */
export function useCarouselImpressions(props: BannerModuleProps) {
  const trackedBanners = useReported(props, "trackedBanners");
  const latest = useRef(props);
  latest.current = props;

  const trackCarouselImpression = (isVisible: boolean, index: number) => {
    const { data, isViewable } = latest.current;
    const banner = bannersOf(data)[index];
    if (!isViewable || !isVisible || !banner || trackedBanners.has(index)) return;
    if (AnalyticsHelper.searchFlattenDeep(banner, "gapt").length === 0) return;
    trackedBanners.add(index);
    reportBanner(banner, latest.current);
  };

  const { data, isViewable, effectiveScreenWidth } = props;
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is in view counts when the row or its banners come
  useEffect(() => {
    const { perView } = carouselLayout(data, rowWidth(effectiveScreenWidth));
    for (const index of firstOnes(data.isHighlighted ? 1 : Math.ceil(perView))) {
      trackCarouselImpression(true, index);
    }
  }, [data, isViewable]);
  return trackCarouselImpression;
}

/** Reports the banners of each column of a scroller once. */
export function useScrollerImpressions(props: BannerModuleProps) {
  const trackedScrollerGroups = useReported(props, "trackedScrollerGroups");
  const latest = useRef(props);
  latest.current = props;

  const trackScrollerImpressions = (isVisible: boolean, column: number) => {
    const { data, isViewable } = latest.current;
    if (!isViewable || !isVisible || trackedScrollerGroups.has(column)) return;
    trackedScrollerGroups.add(column);
    for (const banner of getScrollerGroups(data)[column] ?? []) reportBanner(banner, latest.current);
  };

  const { data, isViewable, effectiveScreenWidth } = props;
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is in view counts when the row comes
  useEffect(() => {
    const { columns } = scrollerLayout(data, rowWidth(effectiveScreenWidth));
    for (const column of firstOnes(columns)) trackScrollerImpressions(true, column);
  }, [isViewable]);
  return trackScrollerImpressions;
}
