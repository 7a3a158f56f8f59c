/*
 * Draws a row of dots, one for each page, with the current page in the active colour. To a screen
 * reader the row is a single image whose label tells the page and the count. It only shows what it
 * is handed and takes no presses.
 */
import { memo } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface PageDotsProps {
  count: number;
  /**
   * Counted from 0; the label adds one, so 0 is read out as page 1.
   */
  current: number;
  indicatorStyle?: StyleProp<ViewStyle>;
  activeIndicatorStyle?: StyleProp<ViewStyle>;
  indicatorColor?: string;
  indicatorActiveColor?: string;
  pagerStyle?: StyleProp<ViewStyle>;
}

/**
 * The props are compared shallowly, so a style object made anew by the parent draws the dots
 * again.
 */
export const PageDots = memo(function PageDots(props: PageDotsProps) {
  const { count, current, pagerStyle, indicatorStyle, activeIndicatorStyle = indicatorStyle } = props;
  const { colors } = ThemeManager;
  const { indicatorColor = colors.sliderPagerIndicatorColor() } = props;
  const { indicatorActiveColor = colors.sliderPagerActiveIndicatorColor() } = props;
  if (count < 2) return null;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={I18n.t("slider_page", { page: current + 1, count })}
      style={[styles.dots, pagerStyle]}
    >
      {Array.from({ length: count }, (_, page) => {
        // The colour comes after the style and wins over a backgroundColor set there.
        const look =
          page === current
            ? [activeIndicatorStyle, { backgroundColor: indicatorActiveColor }]
            : [indicatorStyle, { backgroundColor: indicatorColor }];
        return <View key={page} style={[styles.dot, look]} />;
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  dots: { flexDirection: "row", alignSelf: "center", alignItems: "center", paddingVertical: 8 },
  dot: { width: 6, height: 6, borderRadius: 3, marginHorizontal: 3 },
});
