import { useMemo } from "react";
import { View } from "react-native";
import { OptimizedFlatList } from "../../../kit/OptimizedFlatList";
import { Slider } from "../../../kit/Slider";
import { ThemeManager } from "../../../theme/ThemeManager";
import { useKeptPlace } from "../../useKeptPlace";
import { BannerContent } from "../BannerContent";
import type { BannerModuleProps } from "./BannerModule";
import { inputsOfRow } from "./BannerWithCountdown";
import { bannersOf, carouselLayout, rowWidth } from "./layouts";
import { styles } from "./styles";
import { useCarouselImpressions } from "./useImpressions";

/** Banners to move through sideways. */
export function BannerCarousel(props: BannerModuleProps) {
  const { data, analytics, isTrackable, effectiveScreenWidth } = props;
  const trackCarouselImpression = useCarouselImpressions(props);
  const place = useKeptPlace(data);
  const banners = useMemo(() => bannersOf(data), [data]);
  const { perView, gap, bannerWidth } = carouselLayout(data, rowWidth(effectiveScreenWidth));
  const edge = ThemeManager.metrics.staticPagePadding();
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
      renderItem={({ item, index }) => (
        <View
          style={{
            marginStart: index === 0 ? edge : 0,
            marginEnd: index === banners.length - 1 ? edge : gap,
          }}
        >
          <BannerContent
            {...inputsOfRow(props)}
            bannerData={item}
            bannerContainerWidth={bannerWidth}
            textAlign="center"
            analytics={analytics}
          />
        </View>
      )}
    />
  );
}

/** Banners that stop one by one, and may turn by themselves. */
export function SnappedBannerCarousel(props: BannerModuleProps) {
  const { data, analytics, isViewable, isTrackable, effectiveScreenWidth } = props;
  const trackCarouselImpression = useCarouselImpressions(props);
  const banners = bannersOf(data);
  const { gap, slideWidth } = carouselLayout(data, rowWidth(effectiveScreenWidth));
  const { autoScroll, isHighlighted } = data;
  const hasPages = Boolean(autoScroll && !isHighlighted);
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
      effectiveScreenWidth={effectiveScreenWidth}
      onVisibleSlideChange={(page) => trackCarouselImpression(true, page)}
      views={banners.map((banner, index) => (
        <BannerContent
          key={index}
          {...inputsOfRow(props)}
          bannerData={banner}
          bannerContainerWidth={slideWidth}
          textAlign="center"
          analytics={analytics}
        />
      ))}
    />
  );
}
