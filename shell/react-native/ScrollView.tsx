import { type Ref, useEffect, useRef } from "react";
import type {
  NativeScrollEvent,
  ScrollView as NativeScrollView,
  NativeSyntheticEvent,
  ScrollViewProps,
} from "react-native";
import { StyleSheet, ScrollView as WebScrollView } from "react-native-web";
import { dragByMouse } from "./dragByMouse";
import { I18nManager } from "./I18nManager";
import { useRoomForKeyboard } from "./useRoomForKeyboard";

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const focusable = 'a[href], button, input, select, textarea, [tabindex]:not([tabindex="-1"])';

const scroll: (this: Element, options: ScrollToOptions) => void = Element.prototype.scroll;

const showFocused = () => document.activeElement?.scrollIntoView({ block: "nearest", inline: "nearest" });

// A browser leaves where it is what already shows an edge, such as the next slide of a carousel.
document.addEventListener("keyup", ({ key }) => {
  if (key !== "Tab") return;
  showFocused();
  // A carousel that was on its way goes a little further.
  setTimeout(showFocused, 100);
});

/** Phones count a row's offset from its left end in both directions; browsers, right to left, from the right. */
function countFromLeft(row: HTMLElement): void {
  row.scroll = (options: ScrollToOptions | number = {}) => {
    if (typeof options === "number") return;
    const left = (options.left ?? 0) - (row.scrollWidth - row.clientWidth);
    // Its width is reported in whole pixels, and may be one short.
    scroll.call(row, { ...options, left: left >= -1 ? 0 : left });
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

/** The content's own padding: each child stops right after it. Phone.css makes the children stop. */
function leadOf({ contentContainerStyle }: ScrollViewProps): number {
  const { paddingStart, paddingLeft, paddingHorizontal, padding } =
    StyleSheet.flatten(contentContainerStyle) ?? {};
  return Number(paddingStart ?? paddingLeft ?? paddingHorizontal ?? padding) || 0;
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
  const { horizontal, onScroll, snapToInterval, scrollEnabled = true } = props;
  useEffect(() => {
    if (horizontal && scrollEnabled && node.current) return dragByMouse(node.current);
  }, [horizontal, scrollEnabled]);
  // Whoever has no mouse scrolls what has the focus.
  useEffect(() => {
    if (node.current?.querySelector(focusable)) node.current.removeAttribute("tabindex");
    else node.current?.setAttribute("tabindex", "0");
  });
  const isSnapping = Boolean(horizontal && snapToInterval);
  const lead = isSnapping ? leadOf(props) : 0;
  useEffect(() => {
    if (node.current) node.current.style.scrollPaddingInlineStart = `${lead}px`;
  }, [lead]);
  return (
    <WebScrollView
      {...props}
      {...(isSnapping && { dataSet: { snaps: "" } })}
      ref={attach}
      style={room > 0 ? [props.style, { marginBottom: room }] : props.style}
      onScroll={onScroll && isMirrored ? (event) => onScroll(reportFromLeft(event)) : onScroll}
    />
  );
}
