/*
 * Draws a clipped block and slides a gradient of the same size across it in a loop. The band
 * starts one width outside the block, on the side where reading begins, and ends one width outside
 * the other. When `prefersStillness` is set it stays parked outside, so only the ground colour
 * shows.
 */
import { useRef } from "react";
import { Animated, I18nManager, type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../platform";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { ThemeManager } from "../../theme/ThemeManager";
import { useStillness } from "../useStillness";

export interface ContainerLoadingPlaceholderProps {
  width: number;
  height: number;
  styles?: StyleProp<ViewStyle>;
}

const sweep = 1000;

/** A block with a band of light that passes over it. */
export function ContainerLoadingPlaceholder({ width, height, styles }: ContainerLoadingPlaceholderProps) {
  // With a width of 100 the band runs from -100 to 100, or from 100 to -100 in a right-to-left
  // layout; `-start` is the far end in both cases.
  const start = I18nManager.isRTL ? width : -width;
  const translateX = useRef(new Animated.Value(start)).current;
  const prefersStillness = useStillness();
  useVisibleEffect(() => {
    // The ref keeps its value between renders, so a new width, or stillness set in mid-sweep,
    // needs the band put back here.
    translateX.setValue(start);
    if (prefersStillness) return;
    const loop = Animated.loop(
      Animated.timing(translateX, {
        toValue: -start,
        duration: sweep,
        useNativeDriver: true,
        isInteraction: false,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [translateX, start, prefersStillness]);

  const { ghostWhiteColor, whiteColor } = ThemeManager.colors;
  const ground = ghostWhiteColor();
  const { Gradient } = platform.views;
  return (
    <View style={[{ width, height, overflow: "hidden", backgroundColor: ground }, styles]}>
      <Animated.View style={{ width, height, transform: [{ translateX }] }}>
        <Gradient colors={[ground, whiteColor(), ground]} start={{ x: 0.7, y: 1 }} style={{ height }} />
      </Animated.View>
    </View>
  );
}
