import { type Ref, useRef } from "react";
import type {
  NativeScrollEvent,
  ScrollView as NativeScrollView,
  NativeSyntheticEvent,
  ScrollViewProps,
} from "react-native";
import { ScrollView as WebScrollView } from "react-native-web";
import { I18nManager } from "./I18nManager";
import { useRoomForKeyboard } from "./useRoomForKeyboard";

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const scroll: (this: Element, options: ScrollToOptions) => void = Element.prototype.scroll;

/** Phones count a row's offset from its left end in both directions; browsers, right to left, from the right. */
function countFromLeft(row: HTMLElement): void {
  row.scroll = (options: ScrollToOptions | number = {}) => {
    if (typeof options === "number") return;
    const left = (options.left ?? 0) - (row.scrollWidth - row.clientWidth);
    scroll.call(row, { ...options, left });
  };
}

function reportFromLeft(event: ScrollEvent): ScrollEvent {
  const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
  const x = contentOffset.x + contentSize.width - layoutMeasurement.width;
  return {
    ...event,
    nativeEvent: { contentOffset: { x, y: contentOffset.y }, contentSize, layoutMeasurement },
  } as ScrollEvent;
}

export function ScrollView({ ref, ...props }: ScrollViewProps & { ref?: Ref<NativeScrollView> }) {
  const node = useRef<HTMLElement>(null);
  const room = useRoomForKeyboard(node, props.automaticallyAdjustKeyboardInsets);
  const isMirrored = props.horizontal && I18nManager.isRTL;
  const attach = (view: NativeScrollView | null) => {
    node.current = view as unknown as HTMLElement | null;
    if (node.current && isMirrored) countFromLeft(node.current);
    if (typeof ref === "function") return ref(view);
    if (ref) ref.current = view;
  };
  const { onScroll } = props;
  return (
    <WebScrollView
      {...props}
      ref={attach}
      style={room > 0 ? [props.style, { marginBottom: room }] : props.style}
      onScroll={onScroll && isMirrored ? (event) => onScroll(reportFromLeft(event)) : onScroll}
    />
  );
}
