/*
 * Draws a face for the rating and lets it drop into place while it fades in. One animated value
 * drives both: at -60 the face is fully transparent, at -30 half, at 0 it is opaque and in place.
 * Where the theme has no animation for a rating, a still image is drawn instead.
 */
import { useEffect, useRef } from "react";
import { Animated, Easing } from "react-native";
import { platform } from "../../../../platform";
import { Animation } from "../../../../src/kit/Animation";
import { Image } from "../../../../src/kit/Image";
import { useStillness } from "../../../../src/kit/useStillness";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

const HIDDEN = -60;
const UNTIL_IN_PLACE = 300;

/** Looks as the customer feels. Each rating brings a face of its own, from above. */
export function RatingFace({ rating }: { rating: number }) {
  const isStill = useStillness();
  const offset = useRef(new Animated.Value(0)).current;
  const shown = useRef(0);
  useEffect(() => {
    // Starting from 0 means that an unrated form shows its face without movement, while one opened
    // with 4 stars slides it in. While isStill holds, shown isn't updated either, so the current
    // face moves in if that ends.
    if (shown.current === rating || isStill) return;
    shown.current = rating;
    offset.setValue(HIDDEN);
    Animation.perform(offset, 0, UNTIL_IN_PLACE, Easing.out(Easing.quad));
  }, [rating, isStill, offset]);

  const { instantNoRatingSelected, instantRatingEmojiAnimation } = ThemeManager.images;
  const face = instantRatingEmojiAnimation(rating);
  const opacity = offset.interpolate({ inputRange: [HIDDEN, 0], outputRange: [0, 1] });
  return (
    <Animated.View style={[styles.area, { opacity, transform: [{ translateY: offset }] }]}>
      {face ? (
        <platform.views.VectorAnimation
          key={rating}
          source={face}
          autoPlay
          loop={false}
          style={styles.face}
        />
      ) : (
        <Image source={instantNoRatingSelected()} resizeMode="contain" style={styles.face} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { width: 120, height: 120 },
  face: { width: "100%", height: "100%" },
});
