/*
 * Shows a row of banners as an endless slider with one slide in front. The slider reports which
 * slide is visible, and that index goes to the impression hook and decides which moving banner may
 * play. The slides are kept between renders while their inputs stay the same.
 */
import { useMemo, useState } from "react";
import { View } from "react-native";
import { Slider } from "../../../kit/Slider";
import { Sponsored } from "../../../kit/Sponsored";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { useSame } from "../../../utils/useSame";
import { BannerContent } from "../../banners/BannerContent";
import { type BannerModuleProps, useBannerImpressions } from "../../banners/BannerModule";
import { bannersOf, isMoving } from "../../banners/CmsBanner";
import { EmptyRow } from "../../ModuleWrapper";
import { linkContextOf } from "../../moduleTable";

const gap = 8;

/** One banner at a time across the page. They turn by themselves, and their neighbours peep in. */
export function BannerSliderModule(props: BannerModuleProps) {
  const { data, isHomeScreen, isViewable, isTrackable } = props;
  const { effectiveScreenWidth = ThemeManager.metrics.screenWidth() } = props;
  const [current, setCurrent] = useState(0);
  useBannerImpressions(props, 1, current);
  const inset = ThemeManager.metrics.staticPagePadding();
  // With a screen of 360 and an inset of 12, a slide is 336 wide, and past the gap of 8 each
  // neighbour shows 4.
  const width = effectiveScreenWidth - 2 * inset;
  const banners = useMemo(() => bannersOf(data), [data]);
  // An input of the views below: a new object at each render would rebuild every slide.
  const page = useSame(linkContextOf(props));
  // The index of the banner that may play, or -1. Slide 2 in front and moving gives 2; a still
  // banner, a row out of view or an index beyond a shortened list gives -1. Going from one still
  // banner to another thus leaves playing unchanged, and the slides are not rebuilt.
  const playing = isViewable
    ? banners.findIndex((banner, index) => index === current && isMoving(banner))
    : -1;
  const views = useMemo(
    () =>
      banners.map((banner, index) => (
        <View key={index} style={styles.slide}>
          <BannerContent
            {...page}
            bannerData={banner}
            bannerContainerWidth={width}
            moduleType={data.type}
            textColor={data.textColor}
            isHomeScreen={isHomeScreen}
            isViewable={index === playing}
          />
          {banner.isAdBanner && banner.label ? <Sponsored label={banner.label} /> : null}
        </View>
      )),
    [banners, page, width, data, isHomeScreen, playing],
  );
  // Stands after the hooks, which must run in the same order even when a row loses its banners.
  if (banners.length === 0) return <EmptyRow />;

  // The slides turn when autoScroll is missing; an explicit false stops that.
  return (
    <Slider
      data={banners}
      views={views}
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
      indicatorActiveColor={ThemeManager.colors.accentColor()}
    />
  );
}

const styles = StyleSheet.create({
  slide: { borderRadius: 12, overflow: "hidden" },
  mark: { width: 18, height: 3, borderRadius: 2 },
});
