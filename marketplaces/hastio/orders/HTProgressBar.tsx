/*
 * Draws a thin bar whose filled part follows one animated value between 0 and 1. An effect drives
 * that value: it is set to full at once, or moved up and down by a timer while the stage is under
 * way. The colour comes from the status alone and doesn't depend on the animation.
 */
import { useRef } from "react";
import { Animated, View } from "react-native";
import { useStillness } from "../../../src/kit/useStillness";
import { useVisibleEffect } from "../../../src/navigation/useVisibleEffect";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { DeviceWidth, HTColors, HTSpacing } from "../theme/tokens";

interface HTProgressBarProps {
  /** "complete", "inProgress", "notStarted"; anything else leaves the bar as it is. */
  status: string;
  customColors?: Readonly<Record<string, string>>;
  /** A share of the screen's. */
  width?: number;
}

const flip = 500;

/** One stage of an order. While it is under way it fills and empties in turn. */
export function HTProgressBar({ status, customColors, width = 0.1 }: HTProgressBarProps) {
  // Kept in a ref, so renders share one value; a new one each time would cut the running animation
  // off from the bar.
  const progress = useRef(new Animated.Value(0)).current;
  const isStill = useStillness();
  // Custom colours replace the defaults altogether: a status they lack gets no colour, not the
  // default one.
  const color = customColors
    ? customColors[status]
    : status === "notStarted"
      ? HTColors.backgroundCanvas
      : HTColors.primary;

  useVisibleEffect(() => {
    // "notStarted" is filled as well, since it is told apart by its colour and not by its length.
    // A stage under way is also shown full, without moving, when isStill is set.
    if (status !== "inProgress" || isStill) {
      if (["complete", "notStarted", "inProgress"].includes(status)) progress.setValue(1);
      return undefined;
    }
    // Starting from 0, the bar waits 500 ms, fills until 1000 and empties until 1500. If it was
    // full before, the first turn goes from 1 to 1 and nothing is seen until the second.
    let isFull = false;
    const turn = () => {
      isFull = !isFull;
      // The native driver can't animate width, so this runs in JavaScript. The duration equals the
      // timer's interval, so one turn ends about when the next begins.
      Animated.timing(progress, { toValue: isFull ? 1 : 0, duration: flip, useNativeDriver: false }).start();
    };
    const timer = setInterval(turn, flip);
    // Runs before the effect starts again, too. Without it an old timer would go on moving a bar
    // that has since been set to full.
    return () => {
      clearInterval(timer);
      progress.stopAnimation();
    };
  }, [status, isStill, progress]);

  const filled = progress.interpolate({ inputRange: [0, 1], outputRange: ["0%", "100%"] });
  return (
    <View style={[styles.track, { width: DeviceWidth * width }]}>
      <Animated.View style={[styles.fill, { width: filled, backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    alignSelf: "center",
    height: 3,
    marginHorizontal: HTSpacing.level5,
    borderRadius: 100,
    overflow: "hidden",
  },
  fill: { height: 3, borderRadius: 100 },
});
