import { type ReactNode, type Ref, useImperativeHandle, useMemo, useRef, useState } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { RefreshControl } from "../../kit/RefreshControl";
import { VirtualList, type VirtualListHandle } from "../../kit/VirtualList";
import { ThemeManager } from "../../theme/ThemeManager";
import { debounce } from "../../utils/debounce";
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
  /** The customer now goes on down the list, or back up. */
  onTurn?: (isDown: boolean) => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
  refreshing?: boolean;
  onRefresh?: () => void;
}

const UNTIL_STILL = 200;
/** So far a finger goes without meaning it, in points. */
const TURN = 60;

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
  /** On its way to a day, until it has stood still for a moment. */
  const isMoving = useRef(false);
  const [standStill] = useState(() =>
    debounce(() => {
      isMoving.current = false;
    }, UNTIL_STILL),
  );
  /** Where the customer last turned round. */
  const turn = useRef({ isDown: false, at: 0 });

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
      isMoving.current = true;
      standStill();
      reached.current = index;
      if (element !== undefined) list.current?.scrollToIndex({ index: element, animated });
    },
  }));
  const followTurns = (offset: number) => {
    const { isDown, at } = turn.current;
    if (isDown ? offset > at : offset < at) turn.current.at = offset;
    else if (Math.abs(offset - at) > TURN) {
      turn.current = { isDown: !isDown, at: offset };
      props.onTurn?.(!isDown);
    }
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = nativeEvent.contentOffset.y;
    if (isMoving.current) {
      turn.current.at = offset;
      standStill();
      return;
    }
    followTurns(offset);
    const top = offset + ThemeManager.metrics.screenHeight() / 6;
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
      contentContainerStyle={props.contentContainerStyle}
      onScroll={onScroll}
      onScrollBeginDrag={() => {
        isMoving.current = false;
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
