/*
 * Keeps one animated value for the life of the component and moves it whenever `isExpanded`
 * changes.
 */
import { useEffect, useRef } from "react";
import { AccessibilityInfo, Animated, Easing } from "react-native";

/** Runs from 0, collapsed, to 1, expanded; at once where the system asks for less motion. */
export function useExpansion(isExpanded: boolean, duration = 240): Animated.Value {
  // Starts at its end, so something that is expanded from the beginning doesn't open before the
  // customer's eyes.
  const expansion = useRef(new Animated.Value(isExpanded ? 1 : 0)).current;
  useEffect(() => {
    // The system answers later. If the state has changed by then, the old answer must not start a
    // run to the wrong end.
    let isCurrent = true;
    AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => {
      if (!isCurrent) return;
      // Runs without the native driver, so the value can also drive a height, which that driver
      // can't.
      Animated.timing(expansion, {
        toValue: isExpanded ? 1 : 0,
        duration: isReduced ? 0 : duration,
        easing: Easing.inOut(Easing.cubic),
        useNativeDriver: false,
      }).start();
    });
    return () => {
      isCurrent = false;
    };
  }, [expansion, isExpanded, duration]);
  return expansion;
}
