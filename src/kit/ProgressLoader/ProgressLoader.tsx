/*
 * Runs one animated value from -1 to 1 over and over and maps it to a sideways shift of a gradient
 * bar. The sweep needs the track's width, so it starts only after onLayout has reported one. When
 * stillness is asked for, the bar fills the track and does not move.
 */
import { useRef, useState } from "react";
import { Animated, Easing, I18nManager, View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { type HeaderOffset, UIManager } from "../UIManager";
import { useStillness } from "../useStillness";

const sweep = 800;

/** A thin bar that sweeps across the screen until the page is there. */
export function ProgressLoader({ offsetHeader = "header" }: { offsetHeader?: HeaderOffset }) {
  // Zero means not measured yet: the bar has no width then and the effect below starts no loop.
  const [width, setWidth] = useState(0);
  const progress = useRef(new Animated.Value(-1)).current;
  const isStill = useStillness();
  useVisibleEffect(() => {
    // 0 is the middle of the range and maps to no shift, so the still bar lies exactly over the
    // track.
    if (isStill) progress.setValue(0);
    if (width === 0 || isStill) return;
    // The loop has no end, so isInteraction is false; otherwise work waiting in InteractionManager
    // would be held up by it.
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: sweep,
        easing: Easing.ease,
        useNativeDriver: true,
        isInteraction: false,
      }),
    );
    // The timing starts from wherever the value stands, so a loop stopped halfway, or a still bar
    // at 0, has to be put back to the beginning first.
    progress.setValue(-1);
    loop.start();
    return () => loop.stop();
  }, [progress, width, isStill]);

  const { isRTL } = I18nManager;
  const { Gradient } = platform.views;
  // On a track 360 wide the bar is 252 wide and moves from -360 to 360, so it begins and ends
  // fully out of sight. For right-to-left the ends are swapped, and the gradient is turned to
  // match.
  const [start, end] = isRTL ? [width, -width] : [-width, width];
  const translateX = progress.interpolate({ inputRange: [-1, 1], outputRange: [start, end] });
  return (
    <View style={[styles.container, { paddingTop: UIManager.contentTopOffset(offsetHeader) }]}>
      <View
        style={styles.track}
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={I18n.t("loading")}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout?.width ?? 0)}
      >
        <Animated.View style={{ width: isStill ? width : 0.7 * width, transform: [{ translateX }] }}>
          <Gradient
            colors={["#F5F7FF", ThemeManager.colors.accentColor()]}
            start={{ x: isRTL ? 1 : 0, y: 0 }}
            end={{ x: isRTL ? 0 : 1, y: 0 }}
            style={styles.bar}
          />
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: "$whiteColor" },
  track: { width: "100%", height: 4, overflow: "hidden" },
  bar: { height: 4, borderRadius: 4 },
});
