/*
 * Tracks the list's vertical offset in an animated value and brings the list back to its top,
 * either when the page asks or when the app-wide scroll-to-top event arrives.
 */
import { type RefObject, useCallback, useEffect, useRef } from "react";
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";
import type { CompoundFlatListHandle } from "../../kit/CompoundFlatList";
import { EventEmitter } from "../../links/EventEmitter";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";

/** How far down the page the customer is, and the way back to its top. */
export function useScroll(list: RefObject<CompoundFlatListHandle | null>, navigator: ScreenNavigator) {
  // useRef keeps the first value for the component's lifetime. Scrolling updates it through
  // setValue, which causes no render of the page.
  const pageOffsetYAnimated = useRef(new Animated.Value(0)).current;

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      pageOffsetYAnimated.setValue(nativeEvent.contentOffset?.y ?? 0);
    },
    [pageOffsetYAnimated],
  );
  const scrollToTop = useCallback(
    () => list.current?.flatListRef?.scrollToOffset({ offset: 0, animated: true }),
    [list],
  );
  useEffect(() => {
    const subscription = EventEmitter.onScrollToTop(() => {
      // The event reaches every mounted subscriber, so a page that is covered by another screen
      // must ignore it.
      if (navigator.screenIsCurrentlyVisible()) scrollToTop();
    });
    // Without this, an unmounted page would go on listening.
    return () => subscription.remove();
  }, [navigator, scrollToTop]);

  return { pageOffsetYAnimated, onScroll, scrollToTop };
}
