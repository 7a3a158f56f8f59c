/*
 * Draws a placeholder block whose inner part pulses between faint and full while it is visible. If
 * stillness is asked for, no animation is started.
 */
import { useRef } from "react";
import { Animated, Easing, type StyleProp, View, type ViewStyle } from "react-native";
import { useStillness } from "../../../kit/useStillness";
import { useVisibleEffect } from "../../../navigation/useVisibleEffect";
import { StyleSheet } from "../../../theme/StyleSheet";

interface SkeletonProps {
  style?: StyleProp<ViewStyle>;
  opacity?: number;
}

/** Stands for the banner until its picture is there. */
export function Skeleton({ style, opacity = 1 }: SkeletonProps) {
  // The ref keeps one animated value over all renders, so a rerender doesn't restart the pulse.
  const pulse = useRef(new Animated.Value(0.4)).current;
  const isStill = useStillness();
  useVisibleEffect(() => {
    if (isStill) return;
    const easing = Easing.inOut(Easing.quad);
    const to = (toValue: number) =>
      Animated.timing(pulse, { toValue, duration: 1000, easing, useNativeDriver: true });
    // A round takes two seconds and ends at 0.4, where it began, so the loop repeats without a
    // jump.
    const breathing = Animated.loop(Animated.sequence([to(1), to(0.4)]));
    breathing.start();
    // A loop has no end of its own and would run on without this.
    return () => breathing.stop();
  }, [pulse, isStill]);
  return (
    <View aria-hidden style={[styles.block, style, { opacity }]}>
      <Animated.View style={[styles.inner, { opacity: pulse }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: "center", justifyContent: "center", borderRadius: 4, backgroundColor: "$whiteColor" },
  inner: { width: "100%", height: "100%", borderRadius: 4, backgroundColor: "#e4e6f1" },
});
