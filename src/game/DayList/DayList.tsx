import { type ReactNode, type Ref, useImperativeHandle, useMemo, useRef } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";
import { RefreshControl } from "../../kit/RefreshControl";
import { VirtualList, type VirtualListHandle } from "../../kit/VirtualList";
import { ThemeManager } from "../../theme/ThemeManager";
import { type ListHeights, ZURListUtil } from "../util/ZURListUtil";

export interface DayListHandle {
  scrollToDay(index: number, animated?: boolean): void;
}

interface Day<Match> {
  data: readonly Match[];
}

interface Props<Match, Section extends Day<Match>> {
  ref?: Ref<DayListHandle>;
  days: readonly Section[];
  /** Whatever is drawn gets the room that is counted here, so any day can be jumped to. */
  heights: ListHeights<Section, Match>;
  renderHeader: (day: Section, index: number) => ReactNode;
  renderMatch: (match: Match, dayIndex: number) => ReactNode;
  renderFooter?: (day: Section, index: number) => ReactNode;
  keyOf: (match: Match) => string;
  /** The customer has moved the list to this day. */
  onDayReached?: (index: number) => void;
  refreshing?: boolean;
  onRefresh?: () => void;
}

interface Element<Match> {
  dayIndex: number;
  kind: "header" | "match" | "footer";
  match?: Match;
  key: string;
}

/** Matches day by day, in a list that measures nothing. */
export function DayList<Match, Section extends Day<Match>>(props: Props<Match, Section>) {
  const { ref, days, heights, renderHeader, renderMatch, renderFooter, keyOf, onDayReached } = props;
  const list = useRef<VirtualListHandle>(null);
  const reached = useRef<number>(undefined);
  const isUserScrolling = useRef(false);

  // A layout remembers its answers, so other days get another one.
  const { elements, starts, headers } = useMemo(() => {
    const layout = ZURListUtil.getItemLayout<Match, Section>(heights);
    const found = days.flatMap((day, dayIndex): Element<Match>[] => [
      { dayIndex, kind: "header", key: `day ${dayIndex}` },
      ...day.data.map((match) => ({ dayIndex, kind: "match" as const, match, key: keyOf(match) })),
      { dayIndex, kind: "footer", key: `end ${dayIndex}` },
    ]);
    return {
      elements: found,
      /** One more than there are elements: where the last one ends. */
      starts: Array.from({ length: found.length + 1 }, (_, index) => layout(days, index).offset),
      headers: found.flatMap(({ kind }, index) => (kind === "header" ? [index] : [])),
    };
  }, [days, heights, keyOf]);
  const lengthOf = (index: number) => (starts[index + 1] ?? 0) - (starts[index] ?? 0);

  useImperativeHandle(ref, () => ({
    scrollToDay: (index, animated) => {
      const element = headers[index];
      isUserScrolling.current = false;
      reached.current = index;
      if (element !== undefined) list.current?.scrollToIndex({ index: element, animated });
    },
  }));
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!isUserScrolling.current) return;
    const top = nativeEvent.contentOffset.y + ThemeManager.metrics.screenHeight() / 6;
    const day = headers.findLastIndex((element) => (starts[element] ?? 0) <= top);
    if (day < 0 || day === reached.current) return;
    reached.current = day;
    onDayReached?.(day);
  };
  return (
    <VirtualList
      ref={list}
      data={elements}
      keyExtractor={({ key }) => key}
      getItemLayout={(_, index) => ({ index, offset: starts[index] ?? 0, length: lengthOf(index) })}
      renderItem={({ item: { kind, dayIndex, match }, index }) => {
        const day = days[dayIndex];
        if (!day) return null;
        return (
          <View style={{ height: lengthOf(index) }}>
            {kind === "header" && renderHeader(day, dayIndex)}
            {kind === "match" && renderMatch(match as Match, dayIndex)}
            {kind === "footer" && renderFooter?.(day, dayIndex)}
          </View>
        );
      }}
      onScroll={onScroll}
      onScrollBeginDrag={() => {
        isUserScrolling.current = true;
      }}
      showsVerticalScrollIndicator={false}
      refreshControl={
        props.onRefresh && (
          <RefreshControl
            refreshing={props.refreshing ?? false}
            onRefresh={props.onRefresh}
            tintColor="white"
          />
        )
      }
      style={{ flex: 1 }}
    />
  );
}
