import { useEffect } from "react";
import { View } from "react-native";
import { FoodAnalytics } from "../../../../marketplaces/food/FoodAnalytics";
import { Collapsible } from "../../../kit/Collapsible";
import { Marketplace } from "../../../marketplace/Marketplace";
import { rowMemory } from "../../rowMemory";
import { StaticModuleTypes } from "../../StaticModuleTypes";
import { useRowState } from "../../useRowState";
import type { CmsBanner } from "../CmsBanner";
import type { BannerModuleProps } from "./BannerModule";
import { BannerWithCountdown } from "./BannerWithCountdown";
import { FoldButton } from "./FoldButton";
import { bannersOf, gridLayout, rowWidth } from "./layouts";
import { styles } from "./styles";

/** Food reports a grid when it is made, on the screen or not, and what was folded away when it is opened. */
function useFoodReports({ data, canonicalUrl }: BannerModuleProps, shown: CmsBanner[], opened: CmsBanner[]) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: each part once
  useEffect(() => {
    if (!Marketplace.isFood()) return;
    const tracked = rowMemory(data, "trackedGrids", () => new Set<string>());
    for (const [part, banners] of Object.entries({ shown, opened })) {
      if (tracked.has(part) || banners.length === 0) continue;
      tracked.add(part);
      FoodAnalytics.trackGridGaptImpression(banners, canonicalUrl);
    }
  }, [opened.length]);
}

/** Banners in rows, of which a marketplace may fold the later ones away. */
export function BannerGrid(props: BannerModuleProps) {
  const { data, effectiveScreenWidth } = props;
  const [isGridBannersCollapsed, setCollapsed] = useRowState(data, "isGridBannersCollapsed", true);
  const banners = bannersOf(data);
  const { columns, gap, bannerWidth } = gridLayout(data, rowWidth(effectiveScreenWidth));
  const folds = data.showViewMore && (Marketplace.isFood() || Marketplace.isInstant());
  const shown = folds ? banners.slice(0, (data.viewMoreRow || 2) * columns) : banners;
  const hidden = banners.slice(shown.length);
  useFoodReports(props, shown, isGridBannersCollapsed ? [] : hidden);

  const getBannerPositionStyle = (position: number) => ({
    marginStart: position % columns === 0 ? 0 : gap,
    marginBottom: position >= banners.length - columns ? 0 : Marketplace.isFood() ? 16 : gap,
  });
  const renderGridBanners = (list: readonly CmsBanner[]) => (
    <View style={[styles.wrap, styles.inset]}>
      {list.map((banner, position) => (
        <BannerWithCountdown
          key={position}
          row={props}
          banner={banner}
          width={bannerWidth}
          bannerStyle={columns === 1 ? "featureBanner" : "standardBanner"}
          textLayoutStyle={
            data.type === StaticModuleTypes.BANNER_MODULE_OVERLAY ? "overlayLayout" : "standardLayout"
          }
          style={getBannerPositionStyle(position)}
        />
      ))}
    </View>
  );
  return (
    <>
      {renderGridBanners(shown)}
      {hidden.length > 0 && (
        <>
          <Collapsible isCollapsed={isGridBannersCollapsed}>{renderGridBanners(hidden)}</Collapsible>
          <FoldButton
            isCollapsed={isGridBannersCollapsed}
            onPress={() => setCollapsed(!isGridBannersCollapsed)}
          />
        </>
      )}
    </>
  );
}
