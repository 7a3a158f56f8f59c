import { useRef } from "react";
import { Animated, Easing, type StyleProp, type ViewStyle } from "react-native";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { useStillness } from "../useStillness";

const round = 1800;
/** The part of a round at which the bar is full, before it fades. */
const full = 0.6;

/** Fills its bar from the start, fades and begins anew: something is under way. */
export function GrowingFill({ style }: { style?: StyleProp<ViewStyle> }) {
  // One value moves both: a loop over several would not put all of them back.
  const time = useRef(new Animated.Value(0)).current;
  const isStill = useStillness();
  useVisibleEffect(() => {
    if (isStill) {
      time.setValue(full);
      return undefined;
    }
    const motion = Animated.loop(
      Animated.timing(time, { toValue: 1, duration: round, easing: Easing.linear, useNativeDriver: false }),
    );
    motion.start();
    return () => motion.reset();
  }, [isStill, time]);
  const width = time.interpolate({ inputRange: [0, full, 1], outputRange: ["0%", "100%", "100%"] });
  const opacity = time.interpolate({ inputRange: [0, full, 1], outputRange: [1, 1, 0] });
  return <Animated.View style={[{ height: "100%" }, style, { width, opacity }]} />;
}
