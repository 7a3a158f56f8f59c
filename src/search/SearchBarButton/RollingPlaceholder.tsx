import { useRef } from "react";
import { AccessibilityInfo, Animated, Easing, InteractionManager, View } from "react-native";
import { Text } from "../../kit/Text";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { LINE_HEIGHT, styles } from "./styles";

export interface AnimatedSearchConfig {
  options?: readonly string[];
  /** Milliseconds before each step, and how long a step takes. */
  scrollDelay?: number;
  scrollSpeed?: number;
  /** How far a step overshoots before it settles. */
  bounce?: number;
}

/** Suggestions that roll by, one line at a time; the first stands again at the end, so that the loop is not seen. */
export function RollingPlaceholder({ config }: { config: AnimatedSearchConfig }) {
  const { options = [], scrollDelay = 2000, scrollSpeed = 400, bounce = 1 } = config;
  const count = options.length;
  const shift = useRef(new Animated.Value(0)).current;

  useVisibleEffect(() => {
    // A loop whose steps take no time would never let go.
    if (scrollDelay + scrollSpeed <= 0) return undefined;
    const steps = Array.from({ length: count }, (_, index) =>
      Animated.timing(shift, {
        toValue: -LINE_HEIGHT * (index + 1),
        delay: scrollDelay,
        duration: scrollSpeed,
        easing: Easing.out(Easing.back(bounce)),
        useNativeDriver: true,
      }),
    );
    const loop = Animated.loop(Animated.sequence(steps));
    let isMounted = true;
    const start = InteractionManager.runAfterInteractions(async () => {
      if (!(await AccessibilityInfo.isReduceMotionEnabled()) && isMounted) loop.start();
    });
    return () => {
      isMounted = false;
      start.cancel();
      loop.stop();
      shift.setValue(0);
    };
  }, [shift, count, scrollDelay, scrollSpeed, bounce]);

  return (
    <View aria-hidden style={styles.window}>
      <Animated.View style={{ transform: [{ translateY: shift }] }}>
        {[...options, ...options.slice(0, 1)].map((option, index) => (
          <Text key={index} numberOfLines={1} style={[styles.text, styles.line]}>
            {option}
          </Text>
        ))}
      </Animated.View>
    </View>
  );
}
