import { useMemo, useRef, useState } from "react";
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";
import { OptimizedFlatList } from "../../../kit/OptimizedFlatList";
import { Marketplace } from "../../../marketplace/Marketplace";
import { scrolledBy, useKeptPlace } from "../../useKeptPlace";
import { BannerContent } from "../BannerContent";
import type { BannerModuleProps } from "./BannerModule";
import { inputsOfRow } from "./BannerWithCountdown";
import { getScrollerGroups, rowWidth, scrollerLayout } from "./layouts";
import { ScrollBar } from "./ScrollBar";
import { ScrollerHeader } from "./ScrollerHeader";
import { useScrollerImpressions } from "./useImpressions";

/** Small banners in columns that scroll sideways, with a bar that tells how far. */
export function BannerScroller(props: BannerModuleProps) {
  const { data, isTrackable, effectiveScreenWidth } = props;
  const visibleWidth = rowWidth(effectiveScreenWidth);
  const { columns, gap, bannerWidth } = scrollerLayout(data, visibleWidth);
  const groups = useMemo(() => getScrollerGroups(data), [data]);
  const contentWidth = gap + groups.length * (bannerWidth + gap);
  const trackScrollerImpressions = useScrollerImpressions(props);
  const place = useKeptPlace(data);
  /** How far the list has scrolled. */
  const [indicator] = useState(() => new Animated.Value(0));
  const scrollViewOffset = useRef(0);
  const [flatlistEndReached, setEndReached] = useState(false);
  const hasArrow = Boolean(data.showScrollerArrow && Marketplace.isInstant());

  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    place.onScroll(event);
    const offset = scrolledBy(event);
    scrollViewOffset.current = offset;
    indicator.setValue(offset);
    if (hasArrow) setEndReached(Math.round(offset + visibleWidth) >= contentWidth);
  };
  const scrollScroller = (width: number) => {
    const offset = scrollViewOffset.current + (2 * width || 20);
    place.ref.current?.listRef?.scrollToOffset({ offset, animated: true });
  };

  return (
    <>
      {hasArrow && (
        <ScrollerHeader
          row={data}
          indicator={indicator}
          isAtEnd={flatlistEndReached}
          onPress={() => scrollScroller(bannerWidth)}
        />
      )}
      <OptimizedFlatList
        ref={place.ref}
        onContentSizeChange={place.onContentSizeChange}
        onScroll={onScroll}
        horizontal
        showsHorizontalScrollIndicator={false}
        data={groups}
        initialVisibleItems={columns}
        initialItemWidth={bannerWidth + gap}
        isTrackable={isTrackable}
        onItemVisibilityChange={trackScrollerImpressions}
        renderItem={({ item: group, index: column }) => (
          <View style={{ marginStart: column === 0 ? gap : 0, marginEnd: gap }}>
            {group.map((banner, index) => (
              <View key={index} style={{ marginBottom: index === group.length - 1 ? 0 : gap }}>
                <BannerContent
                  {...inputsOfRow(props)}
                  bannerData={banner}
                  bannerContainerWidth={bannerWidth}
                />
              </View>
            ))}
          </View>
        )}
      />
      <ScrollBar indicator={indicator} visibleWidth={visibleWidth} contentWidth={contentWidth} />
    </>
  );
}
