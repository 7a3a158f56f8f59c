/*
 * Draws a border whose opacity swings between 1 and 0.25 for as long as it is mounted and visible.
 * It knows nothing of the cart: whoever mounts it decides when it glows.
 */
import { useRef } from "react";
import { Animated } from "react-native";
import { useStillness } from "../../../../src/kit/useStillness";
import { useVisibleEffect } from "../../../../src/navigation/useVisibleEffect";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

/** Glows around a tile while its product is on the way into the cart. */
export function AddedHighlight() {
  const glow = useRef(new Animated.Value(1)).current;
  const isStill = useStillness();
  useVisibleEffect(() => {
    // With stillness asked for, no loop starts and the border simply stays drawn.
    if (isStill) return undefined;
    const fade = (toValue: number) =>
      Animated.timing(glow, { toValue, duration: 350, useNativeDriver: true, isInteraction: false });
    // One round takes 700 ms, 350 down and 350 up, and ends where it began, so the repeat doesn't
    // jump.
    const loop = Animated.loop(Animated.sequence([fade(0.25), fade(1)]));
    loop.start();
    return () => loop.stop();
  }, [glow, isStill]);
  return <Animated.View pointerEvents="none" style={[styles.border, { opacity: glow }]} />;
}

const styles = StyleSheet.create({
  border: { ...fill, borderWidth: 2, borderRadius: 8, borderColor: "$instantPrimaryColor" },
});
