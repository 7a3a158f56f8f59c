/*
 * Draws the banners of a row in wrapped lines and, where folding applies, splits them into a part
 * that shows at once and a part behind a button. Both parts come from the same list and go through
 * the same drawing function, the second inside a Collapsible. The fold state is kept with the
 * row's data through useRowState, and it also decides when the second part is reported to food.
 */
import { memo, useEffect } from "react";
import { View } from "react-native";
import { FoodAnalytics } from "../../../../marketplaces/food/FoodAnalytics";
import { Collapsible } from "../../../kit/Collapsible";
import { Marketplace } from "../../../marketplace/Marketplace";
import { isFirstTime } from "../../rowMemory";
import { StaticModuleTypes } from "../../StaticModuleTypes";
import { useRowState } from "../../useRowState";
import { bannersOf, type CmsBanner } from "../CmsBanner";
import type { LayoutProps } from "./BannerModule";
import { BannerWithCountdown } from "./BannerWithCountdown";
import { FoldButton } from "./FoldButton";
import { gridLayout } from "./layouts";
import { styles } from "./styles";

/** Food reports a part of a grid when it is made, on the screen or not. */
function useFoodReport(row: object, part: string, banners: readonly CmsBanner[], canonicalUrl?: string) {
  // An empty list stands for a part that isn't made yet, so the caller passes [] until the part
  // opens.
  const isMade = Marketplace.isFood() && banners.length > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each part
  useEffect(() => {
    // The effect runs again when a fold is closed and reopened; isFirstTime, asked by row and
    // part, decides whether that counts.
    if (isMade && isFirstTime(row, part)) FoodAnalytics.trackGridGaptImpression(banners, canonicalUrl);
  }, [isMade]);
}

/** Banners in rows, of which a marketplace may fold the later ones away. */
export const BannerGrid = memo(function BannerGrid({ data, width, shared }: LayoutProps) {
  const [isGridBannersCollapsed, setCollapsed] = useRowState(data, "isGridBannersCollapsed", true);
  const banners = bannersOf(data);
  const { columns, gap, bannerWidth } = gridLayout(data, width);
  const folds = data.showViewMore && (Marketplace.isFood() || Marketplace.isInstant());
  // A missing or zero viewMoreRow means two lines. Seven banners in 2 columns give 4 shown and 3
  // hidden. Cutting at whole lines lets the hidden part start at position 0 on a line of its own.
  const shown = folds ? banners.slice(0, (data.viewMoreRow || 2) * columns) : banners;
  // Empty when nothing folds or when the list is short enough, and then no button is drawn.
  const hidden = banners.slice(shown.length);
  useFoodReport(data, "trackedGrids", shown, shared.canonicalUrl);
  useFoodReport(data, "trackedCollapsedGrids", isGridBannersCollapsed ? [] : hidden, shared.canonicalUrl);

  // The first banner of a line gets no start margin: with 2 columns these are positions 0, 2 and
  // 4. The widths from gridLayout count a gap only between columns, so one more would push the
  // last banner to the next line.
  const getBannerPositionStyle = (position: number) => ({
    marginStart: position % columns === 0 ? 0 : gap,
    marginBottom: position >= banners.length - columns ? 0 : Marketplace.isFood() ? 16 : gap,
  });
  const isOverlay = data.type === StaticModuleTypes.BANNER_MODULE_OVERLAY;
  const renderGridBanners = (list: readonly CmsBanner[]) => (
    <View style={[styles.wrap, styles.inset]}>
      {list.map((banner, position) => (
        <BannerWithCountdown
          key={position}
          {...shared}
          bannerData={banner}
          bannerContainerWidth={bannerWidth}
          bannerStyle={columns === 1 ? "featureBanner" : "standardBanner"}
          textLayoutStyle={isOverlay ? "overlayLayout" : "standardLayout"}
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
});
