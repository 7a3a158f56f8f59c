import { useCallback, useEffect, useRef } from "react";
import { I18nManager, type LayoutChangeEvent, type ScrollView } from "react-native";

/** Properties for a row that may be longer than its view: it keeps this entry in the middle. */
export function useEntryInView(index: number, count: number) {
  const ref = useRef<ScrollView>(null);
  const widths = useRef({ view: 0, content: 0 }).current;
  const show = useCallback(
    (animated: boolean) => {
      const { view, content } = widths;
      const hidden = content - view;
      if (!view || hidden <= 0 || index < 0) return;
      const middle = (content * (index + 0.5)) / count;
      const fromStart = Math.min(hidden, Math.max(0, middle - view / 2));
      // Offsets count from the left in both directions.
      ref.current?.scrollTo({ x: I18nManager.isRTL ? hidden - fromStart : fromStart, animated });
    },
    [widths, index, count],
  );
  useEffect(() => show(true), [show]);
  return {
    ref,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      widths.view = nativeEvent.layout.width;
      show(false);
    },
    onContentSizeChange: (width: number) => {
      widths.content = width;
      show(false);
    },
  };
}
