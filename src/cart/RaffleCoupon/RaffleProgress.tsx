/*
 * Animates a present along a track to the percentage reached. Two animated values, `marker` and
 * `fill`, set out together and run for the same time with the same easing, so they stay in step.
 * Their goals depend on the measured width and the reading direction, so the motion waits for the
 * first layout and begins again with each new record.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, Easing, View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Animation } from "../../kit/Animation";
import { Gradient } from "../../kit/Gradient";
import { Text } from "../../kit/Text";
import { useStillness } from "../../kit/useStillness";
import { ThemeManager } from "../../theme/ThemeManager";
import type { RaffleItem } from "../CartData";
import { extentsOf, startExtents } from "./extents";
import { styles } from "./styles";

interface Props {
  /** Each answer of the cart brings another one, and the present sets out anew. */
  raffleItem: RaffleItem;
  /**
   * Handed over apart from the record because the owner has already turned it into a number.
   */
  percentage: number;
}

const duration = 3000;
const easing = Easing.inOut(Easing.ease);

/** A present on its way along a track, as far as the customer has come. */
export function RaffleProgress({ raffleItem, percentage }: Props) {
  // Zero means not measured yet. `onLayout` below sets the real width, and that change runs the
  // effect again.
  const [width, setWidth] = useState(0);
  // Both values are kept in refs, so a render in the middle of the motion goes on with the same
  // ones instead of starting over.
  const marker = useRef(new Animated.Value(startExtents.marker)).current;
  const fill = useRef(new Animated.Value(startExtents.fill)).current;
  const isStill = useStillness();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another record starts it again
  useEffect(() => {
    // Both go back to the start before anything else. Otherwise a new record would continue from
    // where the last one stopped, and one with the same percentage would show no motion at all.
    marker.setValue(startExtents.marker);
    fill.setValue(startExtents.fill);
    // No goal can be worked out for a track without width, so the present waits at the start.
    if (width === 0) return;
    // The percentage is left out of the dependencies because it is derived from `raffleItem`: a
    // new value arrives with a new record, which is listed.
    const extents = extentsOf(percentage, width, I18n.isRTL());
    // When motion is unwanted the duration is 0, so the present goes straight to its goal and the
    // result is the same.
    Animation.perform(marker, extents.marker, isStill ? 0 : duration, easing);
    Animation.perform(fill, extents.fill, isStill ? 0 : duration, easing);
  }, [raffleItem, width, isStill]);

  const { colors } = ThemeManager;
  const filled = fill.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolateLeft: "clamp" });
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={`${percentage}%`}
      aria-valuenow={percentage}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.progress}
    >
      <View style={styles.track}>
        <Animated.View style={[styles.fill, { width: filled }]}>
          <Gradient from={colors.yellowColor()} to={colors.greenColor()} />
        </Animated.View>
      </View>
      <Animated.View
        pointerEvents="none"
        style={[
          styles.marker,
          I18n.isRTL() && styles.markerFromRight,
          { transform: [{ translateX: marker }] },
        ]}
      >
        <platform.views.VectorAnimation
          source={ThemeManager.icons.foodGiftJumpingAnimation()}
          autoPlay
          loop
          style={styles.animation}
        />
        <View style={styles.bubble}>
          <Text style={styles.bubbleText}>{`${percentage}%`}</Text>
        </View>
      </Animated.View>
    </View>
  );
}
