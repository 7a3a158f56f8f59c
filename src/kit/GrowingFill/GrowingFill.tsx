import { useRef } from "react";
import { Animated, type StyleProp, type ViewStyle } from "react-native";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { useStillness } from "../useStillness";

/** Fills its bar from the start, fades and begins anew: something is under way. */
export function GrowingFill({ style }: { style?: StyleProp<ViewStyle> }) {
  const width = useRef(new Animated.Value(0)).current;
  const opacity = useRef(new Animated.Value(1)).current;
  const isStill = useStillness();
  useVisibleEffect(() => {
    if (isStill) {
      width.setValue(1);
      return undefined;
    }
    const motion = Animated.loop(
      Animated.sequence([
        Animated.timing(width, { toValue: 1, delay: 800, duration: 400, useNativeDriver: false }),
        Animated.timing(opacity, { toValue: 0, delay: 200, duration: 500, useNativeDriver: false }),
      ]),
    );
    motion.start();
    return () => motion.reset();
  }, [isStill, width, opacity]);
  const growing = width.interpolate({ inputRange: [0, 1], outputRange: ["0%", "100%"] });
  return <Animated.View style={[{ height: "100%" }, style, { width: growing, opacity }]} />;
}
