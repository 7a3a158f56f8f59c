/*
 * Lays the days out in a horizontal list and marks the selected one. The parent owns the selection
 * and passes it in as selectedDayIndex; scrolling is separate and happens when the parent calls
 * scrollTimeline through the ref.
 */
import { type Ref, useImperativeHandle, useRef } from "react";
import { VirtualList, type VirtualListHandle } from "../../kit/VirtualList";
import { amountOf } from "../../utils/amountOf";
import type { ZURMatchDay } from "../util/formatting";
import { DAY_WIDTH, ZURTimelineItem, type ZURTimelineItemProps } from "./ZURTimelineItem";

export interface TimelineHandle {
  scrollTimeline(index: number | undefined): void;
}

interface Props {
  ref?: Ref<TimelineHandle>;
  days: readonly ZURMatchDay[];
  selectedDayIndex?: number;
  onDatePress: ZURTimelineItemProps["onDatePress"];
}

/** The days of the season side by side. */
export function Timeline({ ref, days, selectedDayIndex, onDatePress }: Props) {
  const list = useRef<VirtualListHandle>(null);
  // The list is looked up at the time of the call, so a call before it is mounted does nothing.
  useImperativeHandle(ref, () => ({
    /** Brings a day to the middle. */
    scrollTimeline: (index = -1) => list.current?.scrollToIndex({ index, viewPosition: 0.5 }),
  }));
  // Items have to be exactly DAY_WIDTH wide: getItemLayout puts the day with index 3 at 3 *
  // DAY_WIDTH without measuring it. extraData tells the list about a new selection, which leaves
  // days itself unchanged.
  return (
    <VirtualList
      ref={list}
      horizontal
      data={days}
      keyExtractor={({ date }, index) => date ?? String(index)}
      getItemLayout={(_, index) => ({ length: DAY_WIDTH, offset: DAY_WIDTH * index, index })}
      initialNumToRender={30}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      extraData={selectedDayIndex}
      renderItem={({ item, index }) => (
        <ZURTimelineItem
          index={index}
          date={item.date}
          day={item.day}
          month={item.month}
          status={item.status}
          trophies={amountOf(item.badge)}
          isLast={item.isLast}
          isSelected={index === selectedDayIndex}
          onDatePress={onDatePress}
        />
      )}
      style={{ flexGrow: 0 }}
    />
  );
}
