import { useLayoutEffect, useRef } from "react";
import { I18nManager, type ScrollView } from "react-native";

interface Row {
  /** Of the view; the row may be longer. */
  width: number;
  /** Of one entry. */
  entry: number;
  gap: number;
  /** Beside the first entry and beside the last. */
  inset: number;
  count: number;
}

/** Where a row has to stand so that this entry is in the middle, or as near to it as the ends allow. */
function offsetOf(index: number, { width, entry, gap, inset, count }: Row): number {
  const hidden = Math.max(0, 2 * inset + count * (entry + gap) - gap - width);
  const middle = inset + index * (entry + gap) + entry / 2;
  const fromStart = Math.min(hidden, Math.max(0, middle - width / 2));
  // Offsets count from the left in both directions.
  return I18nManager.isRTL ? hidden - fromStart : fromStart;
}

/** Properties for a row that keeps this entry in view, from its first picture on. */
export function useEntryInView(index: number, row: Row) {
  const ref = useRef<ScrollView>(null);
  const x = offsetOf(index, row);
  const isAtStart = x === offsetOf(0, row);
  const begin = useRef({ x, y: 0 }).current;
  const isShown = useRef(false);
  useLayoutEffect(() => {
    // Browsers don't know a first offset.
    if (!isAtStart || isShown.current) ref.current?.scrollTo({ x, animated: isShown.current });
    isShown.current = true;
  }, [x, isAtStart]);
  return { ref, contentOffset: begin };
}
