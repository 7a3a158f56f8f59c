/*
 * Draws a sideways list whose items are columns of banners, with a scroll bar and, on instant when
 * the row asks for it, a header with an arrow. A scroll event feeds three things: the kept place
 * of the row, the animated value that moves the bar and fades the arrow, and a plain number that
 * an arrow press starts from. Columns that come into view are turned back into banner indexes for
 * the reports.
 */
import { useCallback, useMemo, useRef, useState } from "react";
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";
import { OptimizedFlatList } from "../../../kit/OptimizedFlatList";
import { Marketplace } from "../../../marketplace/Marketplace";
import { scrolledBy, useKeptPlace } from "../../useKeptPlace";
import { BannerContent } from "../BannerContent";
import type { CmsBanner } from "../CmsBanner";
import type { BannerModuleProps, LayoutProps } from "./BannerModule";
import { getScrollerGroups, scrollerLayout } from "./layouts";
import { ScrollBar } from "./ScrollBar";
import { ScrollerHeader } from "./ScrollerHeader";
import { useBannerImpressions } from "./useBannerImpressions";

/** Small banners in columns that scroll sideways, with a bar that tells how far. */
export function BannerScroller(props: BannerModuleProps & LayoutProps) {
  const { data, width, shared, isTrackable } = props;
  const { columns, rows, gap, bannerWidth } = scrollerLayout(data, width);
  const groups = useMemo(() => getScrollerGroups(data, rows), [data, rows]);
  // One gap leads and one follows each column, as the margins in renderItem do; the two must
  // change together. With a gap of 16 and banners of 52, six columns take 16 + 6 * 68 = 424.
  const contentWidth = gap + groups.length * (bannerWidth + gap);
  const place = useKeptPlace(data);
  /** How far the list has scrolled. */
  const indicator = useRef(new Animated.Value(0)).current;
  // A ref, since only a press reads it and a scroll shouldn't draw the list again.
  const scrollViewOffset = useRef(0);
  const [flatlistEndReached, setEndReached] = useState(false);
  const hasArrow = Boolean(data.showScrollerArrow && Marketplace.isInstant());

  const trackBanner = useBannerImpressions(props, columns * rows);
  const trackScrollerImpressions = (isVisible: boolean, column: number) => {
    // With 2 rows, column 3 holds banners 6 and 7. An index past the end of a short last column
    // finds no banner and is dropped by trackBanner.
    for (let row = 0; row < rows; row++) trackBanner(isVisible, column * rows + row);
  };

  const onScroll = useCallback(
    (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      // This handler takes the place of the one spread from place, so it has to pass the event on.
      place.onScroll(event);
      const offset = scrolledBy(event);
      scrollViewOffset.current = offset;
      indicator.setValue(offset);
      // Offsets can be fractions, hence the rounding. State changes only where there is an arrow
      // to stop.
      if (hasArrow) setEndReached(Math.round(offset + width) >= contentWidth);
    },
    [place, indicator, hasArrow, width, contentWidth],
  );
  const scrollScroller = () => {
    // Moves on by two banner widths, 104 for banners of 52, or by 20 when the width is 0.
    const offset = scrollViewOffset.current + (2 * bannerWidth || 20);
    place.ref.current?.listRef?.scrollToOffset({ offset, animated: true });
  };

  const renderItem = useCallback(
    ({ item: group, index: column }: { item: CmsBanner[]; index: number }) => (
      <View style={{ marginStart: column === 0 ? gap : 0, marginEnd: gap, rowGap: gap }}>
        {group.map((banner, index) => (
          <BannerContent key={index} {...shared} bannerData={banner} bannerContainerWidth={bannerWidth} />
        ))}
      </View>
    ),
    [shared, bannerWidth, gap],
  );

  return (
    <>
      {hasArrow && (
        <ScrollerHeader
          row={data}
          indicator={indicator}
          isAtEnd={flatlistEndReached}
          onPress={scrollScroller}
        />
      )}
      <OptimizedFlatList
        {...place}
        onScroll={onScroll}
        horizontal
        showsHorizontalScrollIndicator={false}
        data={groups}
        initialVisibleItems={columns}
        initialItemWidth={bannerWidth + gap}
        isTrackable={isTrackable}
        onItemVisibilityChange={trackScrollerImpressions}
        renderItem={renderItem}
      />
      <ScrollBar indicator={indicator} visibleWidth={width} contentWidth={contentWidth} />
    </>
  );
}
