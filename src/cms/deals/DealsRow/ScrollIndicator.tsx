/*
 * Draws a short track whose thumb follows the scrolled distance, mapped from the list's hidden
 * length onto the free part of the track.
 */
import { Animated, I18nManager, View } from "react-native";
import { StyleSheet } from "../../../theme/StyleSheet";

/**
 * The track's width of 38 less the thumb's 10.
 */
const WAY = 28;

/** Shows how far a sideways list has been moved, over the whole way that it can. */
export function ScrollIndicator({ scrolled, length }: { scrolled: Animated.Value; length: number }) {
  // With a length of 1182, a scroll of 591 moves the thumb by 14. Clamping holds it inside the
  // track when the list bounces past an end.
  const translateX = scrolled.interpolate({
    inputRange: [0, length],
    outputRange: [0, I18nManager.isRTL ? -WAY : WAY],
    extrapolate: "clamp",
  });
  return (
    <View aria-hidden style={styles.track}>
      <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    alignSelf: "center",
    width: 38,
    height: 3,
    marginTop: 4,
    marginBottom: 16,
    borderRadius: 3,
    backgroundColor: "#E5E5E5",
  },
  thumb: { width: 10, height: 3, borderRadius: 3, backgroundColor: "$blackColor" },
});
