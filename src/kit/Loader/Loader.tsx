/*
 * Draws a loading mark from one animated value that runs from 0 to 1 in a second and starts over.
 * Size and opacity are both derived from that value, so they cannot drift apart. Less motion drops
 * the scaling and keeps the fade.
 */
import { useRef } from "react";
import { Animated, Easing, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { useStillness } from "../useStillness";

export interface LoaderProps {
  color?: string;
  /**
   * The full diameter. Half of it is the corner radius, so 37 gives a radius of 18.5 and a circle.
   */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A circle that grows and fades, again and again; where the phone is set to show less motion it only fades. */
export function Loader({ color = ThemeManager.colors.loaderColor(), size = 37, style }: LoaderProps) {
  // Kept in a ref so that a render does not replace the value the running loop drives.
  const pulse = useRef(new Animated.Value(0)).current;
  const isStill = useStillness();
  useVisibleEffect(() => {
    // The native driver can run this because just opacity and transform depend on the value. As
    // the loop has no end, isInteraction is off; otherwise work waiting for interactions to finish
    // would be held up.
    const loop = Animated.loop(
      Animated.timing(pulse, {
        toValue: 1,
        duration: 1000,
        easing: Easing.out(Easing.ease),
        useNativeDriver: true,
        isInteraction: false,
      }),
    );
    loop.start();
    // Stops the endless loop when the effect is cleaned up.
    return () => loop.stop();
  }, [pulse]);

  return (
    <View
      style={[styles.container, style]}
      accessibilityRole="progressbar"
      accessibilityLabel={I18n.t("loading")}
      testID="loader"
    >
      <Animated.View
        style={{
          width: size,
          height: size,
          borderRadius: size / 2,
          backgroundColor: color,
          opacity: pulse.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
          transform: [{ scale: isStill ? 1 : pulse }],
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: "center", justifyContent: "center" },
});
