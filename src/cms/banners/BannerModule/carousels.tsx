/*
 * Holds the two sideways carousels: a list that scrolls freely, and a slider for rows that turn by
 * themselves or are highlighted. Both take their sizes from carouselLayout and report through
 * useBannerImpressions, which covers the banners in view at first, while the list or slider calls
 * back for those that follow. They use different widths from that layout, bannerWidth for the list
 * and slideWidth for the slider.
 */
import { useCallback, useMemo } from "react";
import { View } from "react-native";
import { OptimizedFlatList } from "../../../kit/OptimizedFlatList";
import { Slider } from "../../../kit/Slider";
import { ThemeManager } from "../../../theme/ThemeManager";
import { useKeptPlace } from "../../useKeptPlace";
import { BannerContent } from "../BannerContent";
import { bannersOf, type CmsBanner } from "../CmsBanner";
import type { BannerModuleProps, LayoutProps } from "./BannerModule";
import { carouselLayout } from "./layouts";
import { styles } from "./styles";
import { useBannerImpressions } from "./useBannerImpressions";

/** Banners to move through sideways. */
export function BannerCarousel(props: BannerModuleProps & LayoutProps) {
  const { data, width, shared, analytics, isTrackable } = props;
  const { perView, gap, bannerWidth } = carouselLayout(data, width);
  // A banner that is partly in view counts, so 2.5 becomes 3.
  const trackCarouselImpression = useBannerImpressions(props, Math.ceil(perView));
  const place = useKeptPlace(data);
  // Keeps one array for as long as the row is the same, so that renderItem and the list's data
  // don't change on every render.
  const banners = useMemo(() => bannersOf(data), [data]);
  const edge = ThemeManager.metrics.staticPagePadding();
  // The page padding sits on the first and last banner and not around the list, so banners scroll
  // up to the screen edge. A single banner gets it on both sides.
  const renderItem = useCallback(
    ({ item, index }: { item: CmsBanner; index: number }) => (
      <View
        style={{
          marginStart: index === 0 ? edge : 0,
          marginEnd: index === banners.length - 1 ? edge : gap,
        }}
      >
        <BannerContent
          {...shared}
          bannerData={item}
          bannerContainerWidth={bannerWidth}
          textAlign="center"
          analytics={analytics}
        />
      </View>
    ),
    [banners, shared, analytics, bannerWidth, gap, edge],
  );
  return (
    <OptimizedFlatList
      {...place}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={banners}
      initialVisibleItems={Math.ceil(perView)}
      initialItemWidth={bannerWidth + gap}
      isTrackable={isTrackable}
      onItemVisibilityChange={trackCarouselImpression}
      renderItem={renderItem}
    />
  );
}

/** Banners that stop one by one, and may turn by themselves. */
export function SnappedBannerCarousel(props: BannerModuleProps & LayoutProps) {
  // This isViewable tells whether the row is on the screen and goes to the slider; the one inside
  // shared is true only if a banner of the row also moves.
  const { data, width, shared, analytics, isViewable, isTrackable } = props;
  const { autoScroll, isHighlighted } = data;
  const { perView, gap, slideWidth } = carouselLayout(data, width);
  // A highlighted row counts a single banner as in view, whatever perView says.
  const trackCarouselImpression = useBannerImpressions(props, isHighlighted ? 1 : Math.ceil(perView));
  const banners = bannersOf(data);
  // A highlighted row gets neither page dots nor left padding, even if it turns by itself.
  const hasPages = Boolean(autoScroll && !isHighlighted);
  // The views are made in the order of the banners, and the page the slider reports is used as the
  // index of the banner.
  return (
    <Slider
      data={banners}
      itemWidth={slideWidth}
      slideSpacing={gap}
      isSlideSizeScrolling
      infinite
      autoScroll={autoScroll}
      isHighlighted={isHighlighted}
      sliderLeftPadding={hasPages ? ThemeManager.metrics.staticPagePadding() : 0}
      shouldShowPageIndicator={hasPages}
      indicatorStyle={styles.dot}
      indicatorActiveColor={ThemeManager.colors.blackColor()}
      pagerStyle={styles.dots}
      isViewable={isViewable}
      isTrackable={isTrackable}
      effectiveScreenWidth={width}
      onVisibleSlideChange={(page) => trackCarouselImpression(true, page)}
      views={banners.map((banner, index) => (
        <BannerContent
          key={index}
          {...shared}
          bannerData={banner}
          bannerContainerWidth={slideWidth}
          textAlign="center"
          analytics={analytics}
        />
      ))}
    />
  );
}
