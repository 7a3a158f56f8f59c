import { useEffect, useState } from "react";
import { View } from "react-native";
import { Analytics } from "../../../analytics/Analytics";
import { AnalyticsHelper } from "../../../analytics/AnalyticsHelper";
import { Slider } from "../../../kit/Slider";
import { Sponsored } from "../../../kit/Sponsored";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { BannerContent } from "../../banners/BannerContent";
import type { BannerModuleProps } from "../../banners/BannerModule";
import type { CmsBanner } from "../../banners/CmsBanner";
import { rowMemory } from "../../rowMemory";

const gap = 8;

/** One banner at a time across the page. They turn by themselves, and their neighbours peep in. */
export function BannerSliderModule(props: BannerModuleProps) {
  const { data, canonicalUrl, analytics, isViewable, isTrackable, effectiveScreenWidth } = props;
  const [current, setCurrent] = useState(0);
  const banners = data.banners?.filter((banner): banner is CmsBanner => Boolean(banner)) ?? [];
  const banner = banners[current];

  useEffect(() => {
    if (!isViewable || !banner) return;
    const reported = rowMemory(data, "reportedSlides", () => new Set<number>());
    // An empty place for an advertisement counts once it has been filled.
    if (reported.has(current) || AnalyticsHelper.searchFlattenDeep(banner, "gapt").length === 0) return;
    reported.add(current);
    Analytics.trackGapt({
      type: "impression",
      data: banner,
      fromUrl: canonicalUrl,
      toUrl: banner.linkUrl ?? "",
      analytics,
    });
  }, [isViewable, banner, current, data, canonicalUrl, analytics]);

  if (banners.length === 0) return null;
  const { metrics, colors } = ThemeManager;
  const inset = metrics.staticPagePadding();
  const width = (effectiveScreenWidth || metrics.screenWidth()) - 2 * inset;
  return (
    <Slider
      data={banners}
      views={banners.map((slide, index) => (
        <View key={index} style={styles.slide}>
          <BannerContent
            bannerData={slide}
            bannerContainerWidth={width}
            moduleType={data.type}
            textColor={data.textColor}
            navigator={props.navigator}
            canonicalUrl={canonicalUrl}
            analytics={analytics}
            isHomeScreen={props.isHomeScreen}
            isViewable={isViewable && index === current}
          />
          {slide.isAdBanner && slide.label ? <Sponsored label={slide.label} /> : null}
        </View>
      ))}
      infinite
      autoScroll={data.autoScroll !== false}
      isViewable={isViewable}
      isTrackable={isTrackable}
      isSlideSizeScrolling
      itemWidth={width}
      slideSpacing={gap}
      sliderLeftPadding={inset}
      effectiveScreenWidth={effectiveScreenWidth}
      onVisibleSlideChange={setCurrent}
      indicatorStyle={styles.mark}
      indicatorActiveColor={colors.accentColor()}
    />
  );
}

const styles = StyleSheet.create({
  slide: { borderRadius: 12, overflow: "hidden" },
  mark: { width: 18, height: 3, borderRadius: 2 },
});
