import { useCallback, useEffect } from "react";
import { Analytics } from "../../../analytics/Analytics";
import { AnalyticsHelper } from "../../../analytics/AnalyticsHelper";
import { useLatest } from "../../../utils/useLatest";
import { useRowMemory } from "../../useRowMemory";
import { bannersOf } from "../CmsBanner";
import type { BannerModuleProps } from "./BannerModule";

/**
 * Reports each banner of a row once. While the row is on the screen, `count` of them are in view from `first` on;
 * the answer reports those that come into view later. A banner without promotion records may still get them from
 * an ad server.
 */
export function useBannerImpressions(props: BannerModuleProps, count: number, first = 0) {
  const { data, isViewable } = props;
  const reported = useRowMemory(data, "trackedBanners", () => new Set<string>());
  const latest = useLatest(props);

  const track = useCallback(
    (isVisible: boolean, index: number) => {
      const { data, isViewable, canonicalUrl, analytics } = latest.current;
      const banner = bannersOf(data)[index];
      if (!isViewable || !isVisible || !banner) return;
      const promotions = AnalyticsHelper.searchFlattenDeep(banner, "gapt");
      // Another banner may come to the same place; one that only gains an empty slot's records stays the same.
      const mark = JSON.stringify([index, banner.gapt ?? promotions]);
      if (promotions.length === 0 || reported.has(mark)) return;
      reported.add(mark);
      Analytics.trackGapt({
        type: "impression",
        data: banner,
        fromUrl: canonicalUrl,
        toUrl: banner.linkUrl,
        analytics,
      });
    },
    [reported],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: also when the row comes, or its ads
  useEffect(() => {
    for (let index = first; index < first + count; index++) track(true, index);
  }, [track, data, isViewable, count, first]);
  return track;
}
