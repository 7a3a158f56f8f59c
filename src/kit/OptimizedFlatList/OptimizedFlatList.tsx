import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { FlatList, type FlatListHandle, type FlatListProps } from "../FlatList";
import { VirtualList, type VirtualListHandle } from "../VirtualList";
import { TrackedItems } from "./TrackedItems";

export interface OptimizedFlatListHandle {
  /** The inner list, for `scrollToOffset` and its like. */
  readonly listRef: VirtualListHandle | null;
}

export interface OptimizedFlatListProps<Item> extends Omit<FlatListProps<Item>, "ref"> {
  ref?: Ref<OptimizedFlatListHandle>;
  /** How many are drawn first. */
  initialVisibleItems?: number;
  /** About how large one is. */
  initialItemWidth?: number;
  initialItemHeight?: number;
  /** The list itself is on the screen, so that what is seen in it counts. */
  isTrackable?: boolean;
  /** An item came on the screen or left it. */
  onItemVisibilityChange?: (isVisible: boolean, index: number) => void;
  /** An item has been seen well enough to count as an impression, or no longer is. */
  onItemTrackingChange?: (isTrackable: boolean, index: number) => void;
}

/** A list, often a row of tiles, that reports what the customer sees of it. */
export function OptimizedFlatList<Item>(props: OptimizedFlatListProps<Item>) {
  const {
    ref,
    initialVisibleItems,
    initialItemWidth,
    initialItemHeight,
    isTrackable = true,
    onItemVisibilityChange,
    onItemTrackingChange,
    ...rest
  } = props;
  const row = useRef<VirtualListHandle>(null);
  const column = useRef<FlatListHandle>(null);
  useImperativeHandle(ref, () => ({
    get listRef() {
      return row.current ?? column.current?.flatListRef ?? null;
    },
  }));

  const [items] = useState(() => new TrackedItems(rest.waitForInteraction));
  items.onVisibilityChange = onItemVisibilityChange;
  items.onTrackingChange = onItemTrackingChange;
  useEffect(() => items.setListTrackable(isTrackable), [items, isTrackable]);

  const list = {
    initialNumToRender: initialVisibleItems,
    estimatedItemSize: rest.horizontal ? initialItemWidth : initialItemHeight,
    viewabilityConfigCallbackPairs: items.viewabilityConfigCallbackPairs,
    ...rest,
  };
  if (!rest.horizontal) return <FlatList {...list} ref={column} />;
  const {
    offsetHeader,
    offsetTop,
    isKeyboardAware,
    extraHeight,
    isAnimated,
    onRefresh,
    refreshing,
    ...plain
  } = list;
  return <VirtualList {...plain} ref={row} />;
}
