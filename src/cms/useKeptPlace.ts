import { createRef, useState } from "react";
import { I18nManager, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";
import type { OptimizedFlatListHandle } from "../kit/OptimizedFlatList";
import { rowMemory } from "./rowMemory";

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** How far a sideways list has moved from its start, in reading direction. Events count from the left. */
export function scrolledBy({ nativeEvent }: ScrollEvent): number {
  const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
  return I18nManager.isRTL ? contentSize.width - layoutMeasurement.width - contentOffset.x : contentOffset.x;
}

/**
 * A sideways list is taken down while off the screen. With these it comes back where the customer left it.
 * It first stands at `start`, in points.
 */
export function useKeptPlace(row: object, start = 0) {
  return useState(() => keptPlace(row, start))[0];
}

function keptPlace(row: object, start: number) {
  const place = rowMemory(row, "place", () => ({ offset: start }));
  const ref = createRef<OptimizedFlatListHandle>();
  let shown: object | undefined;
  return {
    ref,
    onScroll: (event: ScrollEvent) => {
      place.offset = scrolledBy(event);
    },
    onContentSizeChange: () => {
      const list = ref.current?.listRef;
      if (!list || list === shown) return;
      shown = list;
      if (place.offset > 0) list.scrollToOffset({ offset: place.offset, animated: false });
    },
  };
}
