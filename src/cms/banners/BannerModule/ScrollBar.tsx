/*
 * Draws a small track with a thumb whose width is the visible share of the list. The scroller's
 * animated value drives the thumb, so scrolling moves it without a new render.
 */
import { memo } from "react";
import { Animated, I18nManager, View } from "react-native";
import { Marketplace } from "../../../marketplace/Marketplace";
import { ThemeManager } from "../../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  indicator: Animated.Value;
  visibleWidth: number;
  contentWidth: number;
}

/** The bar is a tenth of the list. */
const SCALE = 0.1;

/** How much of a sideways list is on the screen, and which part. */
export const ScrollBar = memo(function ScrollBar({ indicator, visibleWidth, contentWidth }: Props) {
  const track = SCALE * visibleWidth;
  const rest = Math.max(0, contentWidth - visibleWidth);
  // A width of 360 and content of 720 give a track of 36, a thumb of 18 and a way of 18. Content
  // that fits fills the track.
  const thumb = rest > 0 ? track * (visibleWidth / contentWidth) : track;
  const way = track - thumb;
  // The range needs an end above its start even when nothing scrolls, hence at least 1. Clamping
  // holds the thumb inside the track when the list bounces.
  const translateX = indicator.interpolate({
    inputRange: [0, Math.max(1, rest)],
    outputRange: [0, I18nManager.isRTL ? -way : way],
    extrapolate: "clamp",
  });
  const margin = ThemeManager.metrics.staticPagePadding();
  const place = Marketplace.isZarn() ? { marginTop: 8 } : { marginVertical: margin };
  return (
    <View aria-hidden style={[styles.track, place, { width: track }]}>
      <Animated.View style={[styles.thumb, { width: thumb, transform: [{ translateX }] }]} />
    </View>
  );
});
