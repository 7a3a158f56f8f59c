/*
 * Shows the banners of a module in a row that scrolls sideways, each as wide as its share of the
 * screen, with dots below where they read as pages. The widths are worked out on each render from
 * the device width, numPerView and the spacing, and the same figures set the snapping. Scrolling
 * writes the one piece of state, the active index, which moves the wide dot. A press reads the
 * banner's link, navigates by it and then records the click.
 */
import { useState } from "react";
import { I18nManager, type NativeScrollEvent, ScrollView, View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import type { HTBannerData, HTWidgetData } from "../catalog/HTWidgetData";
import { HTImage } from "../kit/HTImage";
import { doDeeplinkNavigation } from "../navigation/doDeeplinkNavigation";
import { DeviceWidth, HTColors, HTSpacing } from "../theme/tokens";
import { getURLParams } from "../utils/getURLParams";
import { HTAnalytics } from "../utils/HTAnalytics";
import { itemStyle } from "../utils/itemStyle";

export interface HTBannerContentProps {
  module: HTWidgetData;
  navigator: ScreenNavigator;
}

/** A widget of this name is the title of what follows. */
const TITLE_ONLY = "homepage_nearbystore_title";
/** Phones count from the left in both directions. */
const scrolledFromStart = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent): number =>
  I18nManager.isRTL ? contentSize.width - layoutMeasurement.width - contentOffset.x : contentOffset.x;

/** With more of them side by side nobody takes them for pages. */
const MOST_WITH_DOTS = 1.4;

export function HTBannerContent({ module, navigator }: HTBannerContentProps) {
  const { banners = [], widgetCode, borderRadius = 0, outerSpacing } = module;
  // Must stay above the early return below: hooks have to run in the same order on each render,
  // also when there is nothing to show.
  const [active, setActive] = useState(0);
  if (widgetCode === TITLE_ONLY || banners.length === 0) return null;

  const isCarousel = banners.length > 1;
  // A single banner fills the width whatever numPerView says, and zero or a missing value counts
  // as 1. A fraction lets the next banner peek in: a width of 375 at 1.25 gives a page of 300.
  const perView = (isCarousel && module.numPerView) || 1;
  const page = DeviceWidth / perView;
  // A zero falls back to level6 too, because of the ||, while a zero in outerSpacing is kept.
  const gap = module.innerSpacing || HTSpacing.level6;
  const spacing = {
    top: outerSpacing?.top ?? gap,
    bottom: outerSpacing?.bottom ?? gap,
    // The list's own, so that each banner stops right after it.
    left: 0,
    right: gap,
  };
  // One gap comes off for each side. With a page of 300 and a gap of 12 a banner is 276 wide, and
  // with the gap after it takes 288, which is the snap interval.
  const width = page - 2 * gap;

  // Reached only by banners with a linkUrl, since the others are disabled and announced as images.
  const open = ({ linkUrl = "", gapt }: HTBannerData) => {
    const parameters = getURLParams(linkUrl);
    doDeeplinkNavigation(parameters.screen, parameters, navigator);
    HTAnalytics.ZAT.track(`${widgetCode ?? ""}_click`, { name: gapt?.name });
  };

  return (
    <View>
      <ScrollView
        horizontal
        pagingEnabled
        snapToInterval={page - gap}
        decelerationRate="normal"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingStart: gap }}
        onScroll={({ nativeEvent }) => setActive(Math.round(scrolledFromStart(nativeEvent) / page))}
      >
        {banners.map((banner, index) => (
          <View key={index} style={itemStyle(index, banners.length, true, spacing, gap)}>
            <Touchable
              accessibilityLabel={banner.altText || I18n.t("ht_banner")}
              accessibilityRole={banner.linkUrl ? "button" : "image"}
              activeOpacity={1}
              disabled={!banner.linkUrl}
              onPress={() => open(banner)}
            >
              <HTImage
                source={banner.imageUrl}
                style={{ width, height: (width * (banner.ratio || 50)) / 100, borderRadius }}
              />
            </Touchable>
          </View>
        ))}
      </ScrollView>
      {isCarousel && perView <= MOST_WITH_DOTS ? (
        <View style={styles.dots}>
          {banners.map((_banner, index) => (
            <View key={index} style={[styles.dot, index === active && styles.activeDot]} />
          ))}
        </View>
      ) : null}
    </View>
  );
}

/**
 * activeDot comes after dot in the style array, so its width of 12 replaces the 6 and turns the
 * round dot into a bar.
 */
const styles = StyleSheet.create({
  dots: { flexDirection: "row", justifyContent: "center", gap: HTSpacing.level2 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: HTColors.trackBackground },
  activeDot: { width: 12, backgroundColor: HTColors.primary },
});
