import { useCallback, useEffect, useRef, useState } from "react";
import { Analytics } from "../../../analytics/Analytics";
import { AnalyticsHelper } from "../../../analytics/AnalyticsHelper";
import { rowMemory } from "../../rowMemory";
import { bannersOf } from "../CmsBanner";
import type { BannerModuleProps } from "./BannerModule";

/**
 * Reports each banner of a row once. While the row is on the screen, `count` of them are in view from `first` on;
 * the answer reports those that come into view later. A banner without promotion records may still get them from
 * an ad server.
 */
export function useBannerImpressions(props: BannerModuleProps, count: number, first = 0) {
  const { data, isViewable } = props;
  const [reported] = useState(() => rowMemory(data, "trackedBanners", () => new Set<number>()));
  const latest = useRef(props);
  latest.current = props;

  const track = useCallback(
    (isVisible: boolean, index: number) => {
      const { data, isViewable, canonicalUrl, analytics } = latest.current;
      const banner = bannersOf(data)[index];
      if (!isViewable || !isVisible || !banner || reported.has(index)) return;
      if (AnalyticsHelper.searchFlattenDeep(banner, "gapt").length === 0) return;
      reported.add(index);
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
