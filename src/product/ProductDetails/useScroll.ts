import { type RefObject, useCallback, useEffect, useRef, useState } from "react";
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";
import type { CompoundFlatListHandle } from "../../kit/CompoundFlatList";
import { EventEmitter } from "../../links/EventEmitter";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";

/** How far down the page the customer is, and the way back to its top. */
export function useScroll(list: RefObject<CompoundFlatListHandle | null>, navigator: ScreenNavigator) {
  const pageOffsetYAnimated = useRef(new Animated.Value(0)).current;
  const [showBackToTop, setShowBackToTop] = useState(false);

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const offset = nativeEvent.contentOffset?.y ?? 0;
      pageOffsetYAnimated.setValue(offset);
      setShowBackToTop(offset > ThemeManager.metrics.screenHeight());
    },
    [pageOffsetYAnimated],
  );
  const scrollToTop = useCallback(
    () => list.current?.flatListRef?.scrollToOffset({ offset: 0, animated: true }),
    [list],
  );
  useEffect(() => {
    const subscription = EventEmitter.onScrollToTop(() => {
      if (navigator.screenIsCurrentlyVisible()) scrollToTop();
    });
    return () => subscription.remove();
  }, [navigator, scrollToTop]);

  return { pageOffsetYAnimated, showBackToTop, onScroll, scrollToTop };
}
