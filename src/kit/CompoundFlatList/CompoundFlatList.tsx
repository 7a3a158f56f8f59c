/*
 * Flattens sections into the rows of one FlatList and lets the owner scroll to a row by its key.
 * Drawing, keys and heights look up the section entry that a row index falls into. The handle's
 * methods search the newest rows and then ask the inner list for layouts and scrolls. Work that
 * has to wait, such as seeking a row or reporting a position, runs on timers that are cleared when
 * the list is unmounted.
 */
import { type Ref, useCallback, useEffect, useImperativeHandle, useMemo, useRef } from "react";
import { useLatest } from "../../utils/useLatest";
import { FlatList, type FlatListHandle, type FlatListProps } from "../FlatList";
import { type CompoundSection, drawRow, entryOf, flatten, keyAt } from "./sections";

export interface ScrollToItemKeyOptions {
  /** Goes on to the end of the list until the row is there. */
  shouldSeekIt?: boolean;
  /**
   * How many more tries are allowed; the default of 100, at 50 ms apart, gives up after about five
   * seconds.
   */
  limit?: number;
  extraOffsetOnThisScroll?: number;
}

export interface CompoundFlatListHandle extends FlatListHandle {
  scrollToItemKey(key: string, options?: ScrollToItemKeyOptions): void;
  getItemPosition(key: string): { itemPosition: number; itemHeight: number };
  scrollToEnd(options?: { animated?: boolean }): void;
}

export interface CompoundFlatListProps
  extends Omit<FlatListProps<unknown>, "ref" | "data" | "renderItem" | "keyExtractor">,
    Partial<Pick<FlatListProps<unknown>, "keyExtractor">> {
  ref?: Ref<CompoundFlatListHandle>;
  compoundData: readonly CompoundSection[];
  /** Rows can always be scrolled to by their key; screens that rely on it say so. */
  shouldHandleItemKeyScroll?: boolean;
  /** The sections know the heights of all their rows. */
  fixedItemsHeight?: boolean;
  /** Room that stays free above a row that is scrolled to. */
  scrollExtraOffset?: number;
}

const untilRowsHaveSettled = 300;
const untilMoreRowsAreThere = 50;

/** One list made of sections: single rows, rows of data, headers, footers and empty states. */
export function CompoundFlatList({
  ref,
  compoundData,
  shouldHandleItemKeyScroll: _,
  fixedItemsHeight,
  scrollExtraOffset = 0,
  ...rest
}: CompoundFlatListProps) {
  const list = useRef<FlatListHandle>(null);
  // Flattened again only for a new compoundData array, so one that is changed in place goes
  // unnoticed.
  const sections = useMemo(() => flatten(compoundData), [compoundData]);
  // Timers and handle methods can outlive the render that made them, so they read the rows through
  // this ref.
  const latest = useLatest(sections);
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>()).current;
  useEffect(
    () => () => {
      for (const timer of timers) clearTimeout(timer);
    },
    [timers],
  );
  const later = (run: () => void, delay: number) => {
    const timer = setTimeout(() => {
      timers.delete(timer);
      run();
    }, delay);
    timers.add(timer);
  };

  // A keyExtractor for the whole list wins over the section's, and the index is the last resort,
  // which is also how the list below gets its keys.
  const keyOf = (index: number) =>
    rest.keyExtractor?.(latest.current.rows[index], index) ?? keyAt(latest.current, index);
  // With duplicate keys the first row wins; -1 means that the row is not there.
  const find = (key: string) => latest.current.rows.findIndex((_row, index) => keyOf(index) === key);

  const getItemPosition = (key: string) => {
    const index = find(key);
    // A missing key asks for the layout one past the last row, which stands for the end of the
    // list.
    const layout = list.current?.flatListRef?.getRowLayout(index < 0 ? latest.current.rows.length : index);
    return {
      itemPosition: Math.round((layout?.offset ?? 0) - scrollExtraOffset),
      itemHeight: layout?.length ?? 0,
    };
  };

  const scrollToItemKey = (key: string, options: ScrollToItemKeyOptions = {}) => {
    const { shouldSeekIt, limit = 100, extraOffsetOnThisScroll = 0 } = options;
    const index = find(key);
    const inner = list.current?.flatListRef;
    if (index >= 0) {
      const extra = rest.isKeyboardAware && !rest.isAnimated ? 0 : extraOffsetOnThisScroll;
      inner?.scrollToIndex({ index, animated: true, viewOffset: scrollExtraOffset + extra });
    } else if (shouldSeekIt && limit > 0) {
      inner?.scrollToEnd();
      // Each try lowers limit by one, so the seeking ends even for a key that never comes.
      later(() => scrollToItemKey(key, { shouldSeekIt, limit: limit - 1 }), untilMoreRowsAreThere);
    }
  };

  useImperativeHandle(ref, () => ({
    get flatListRef() {
      return list.current?.flatListRef ?? null;
    },
    scrollToItemKey,
    getItemPosition,
    scrollToEnd: (options) => list.current?.flatListRef?.scrollToEnd(options),
  }));

  const tellPosition = (index: number) => {
    const tell = entryOf(latest.current, index)?.onLayoutPosition;
    if (!tell) return;
    // Key, position and height are read when the timer fires, from the rows as they are then.
    later(() => {
      const key = keyOf(index);
      const { itemPosition, itemHeight } = getItemPosition(key);
      tell(key, itemPosition, itemHeight);
    }, untilRowsHaveSettled);
  };

  const renderItem = useCallback(({ index }: { index: number }) => drawRow(sections, index), [sections]);

  // Props from rest replace the defaults written above them, tellPosition included, but not ref,
  // data or renderItem, which stand below. With fixed heights, a row whose section gives none
  // counts as 0.
  return (
    <FlatList
      showsVerticalScrollIndicator={false}
      getItemLayout={
        fixedItemsHeight
          ? (_data, index) => ({
              index,
              offset: 0,
              length: entryOf(sections, index)?.height?.(sections.rows[index]) ?? 0,
            })
          : undefined
      }
      keyExtractor={(_item, index) => keyAt(sections, index)}
      onRowLayout={tellPosition}
      {...rest}
      ref={list}
      data={sections.rows}
      renderItem={renderItem}
    />
  );
}
