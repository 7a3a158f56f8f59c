import { Animated, type EasingFunction } from "react-native";

export const Animation = {
  /** Moves a value; `onDone` runs when it has arrived, and not when something stopped it. */
  perform(
    value: Animated.Value,
    toValue: number,
    duration: number,
    easing?: EasingFunction,
    onDone?: () => void,
  ): void {
    Animated.timing(value, { toValue, duration, easing, useNativeDriver: false }).start(
      ({ finished }) => finished && onDone?.(),
    );
  },
};
