/*
 * Wraps VirtualList as a sideways row and scrolls the entry at selectedIndex to its middle
 * whenever that index or the number of entries changes.
 */
import { useEffect, useRef } from "react";
import { VirtualList, type VirtualListHandle, type VirtualListProps } from "../VirtualList";

export interface HorizontalScrollViewProps<Item> extends Omit<VirtualListProps<Item>, "ref" | "horizontal"> {
  /** The chosen entry, which is kept in view. */
  selectedIndex?: number;
}

/** A row to move through sideways, of any length. */
export function HorizontalScrollView<Item>({ selectedIndex = -1, ...rest }: HorizontalScrollViewProps<Item>) {
  const list = useRef<VirtualListHandle>(null);
  // Still false during the first run of the effect, so the row starts at its entry without gliding
  // there.
  const isDrawn = useRef(false);
  const { length = 0 } = rest.data ?? {};
  useEffect(() => {
    // With 5 entries an index of 9 becomes 4; an empty list gives -1, and nothing scrolls.
    const index = Math.min(selectedIndex, length - 1);
    if (index >= 0) list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: isDrawn.current });
    isDrawn.current = true;
  }, [selectedIndex, length]);
  return <VirtualList showsHorizontalScrollIndicator={false} {...rest} ref={list} horizontal />;
}
