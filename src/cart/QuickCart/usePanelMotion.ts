/*
 * Moves a panel by a single animated offset, from above its place down to 0 and later back up by
 * its own height. `onLayout` has to be attached to the panel so that `leave` knows how far that
 * is.
 */
import { useEffect, useRef } from "react";
import { Animated, Easing, type LayoutChangeEvent } from "react-native";
import { useStillness } from "../../kit/useStillness";

const startOffset = 100;
/** Until the panel has been measured. */
const assumedHeight = 400;
const duration = 250;

const slide = (offset: Animated.Value, toValue: number, time: number) =>
  Animated.timing(offset, {
    toValue,
    duration: time,
    easing: Easing.inOut(Easing.ease),
    useNativeDriver: true,
  });

/** A panel that comes down from under the top bar and leaves the same way. */
export function usePanelMotion(onLeft: () => void) {
  const offset = useRef(new Animated.Value(-startOffset)).current;
  const height = useRef(assumedHeight);
  // Without this guard a second press would start another slide with its own end callback, and
  // `onLeft` would run twice.
  const isLeaving = useRef(false);
  const isStill = useStillness();
  useEffect(() => slide(offset, 0, duration).start(), [offset]);
  return {
    offset,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      // A height of 0 falls back to the assumed 400, as otherwise the panel would not move when it
      // leaves.
      height.current = nativeEvent.layout.height || assumedHeight;
    },
    leave: () => {
      if (isLeaving.current) return;
      isLeaving.current = true;
      // When motion is unwanted the slide takes no time, but it is still started so that `onLeft`
      // is called in the same way.
      slide(offset, -height.current, isStill ? 0 : duration).start(onLeft);
    },
  };
}
