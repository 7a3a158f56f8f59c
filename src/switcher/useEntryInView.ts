import { useRef } from "react";
import { I18nManager, type ScrollView } from "react-native";

/** Properties for a row that is longer than its view: it begins with this entry in the middle. */
export function useEntryInView(index: number, count: number, viewWidth: number) {
  const ref = useRef<ScrollView>(null);
  const onContentSizeChange = (contentWidth: number) => {
    const hidden = contentWidth - viewWidth;
    if (hidden <= 0 || index < 0) return;
    const middle = (contentWidth * (index + 0.5)) / count;
    const fromStart = Math.min(hidden, Math.max(0, middle - viewWidth / 2));
    // Offsets count from the left in both directions.
    ref.current?.scrollTo({ x: I18nManager.isRTL ? hidden - fromStart : fromStart, animated: false });
  };
  return { ref, onContentSizeChange };
}
