/*
 * Sets up Slider for a tile: an endless row of pictures, small dots over their lower edge, and an
 * analytics event for each change of the visible slide. The caller gives the width in numbers,
 * while the height comes from the parent, which the root fills.
 */
import type { ReactElement } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Slider } from "../Slider";

interface ImageSliderProps {
  views: readonly ReactElement[];
  /**
   * Also passed as the screen width, so Slider reckons with the tile and not with the whole
   * window.
   */
  itemWidth: number;
  pagerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /**
   * Spread after the slide's index, so a key named i in here would replace that index in the
   * event.
   */
  trackingParams?: Readonly<Record<string, unknown>>;
}

/** The pictures of a tile, to leaf through without opening the product. */
export function ImageSlider({ views, itemWidth, pagerStyle, style, trackingParams }: ImageSliderProps) {
  const { charcoalGreyColor, whiteColor } = ThemeManager.colors;
  return (
    <View style={[styles.slider, style]}>
      <Slider
        views={views}
        infinite
        waitForInteraction
        itemWidth={itemWidth}
        effectiveScreenWidth={itemWidth}
        indicatorStyle={styles.dot}
        indicatorColor={whiteColor()}
        indicatorActiveColor={charcoalGreyColor()}
        pagerStyle={[styles.dots, pagerStyle]}
        onVisibleSlideChange={(i) => AnalyticsZAT.track("plp_images_scroll", { i, ...trackingParams })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { width: "100%", height: "100%" },
  dots: { position: "absolute", bottom: 0 },
  dot: { width: 4, height: 4, marginHorizontal: 2, borderWidth: 0.5, borderColor: "$charcoalGreyColor" },
});
