/*
 * Draws one star of a row in which the chosen one is an animation and the others are buttons. With
 * currentRate 3, stars 1 and 2 are filled buttons, 3 moves, and 4 and 5 are unfilled; with 0 all
 * five are buttons. The chosen star takes no onPress, so pressing it again changes nothing.
 */
import { useRef } from "react";
import { View } from "react-native";
import { platform, type VectorAnimationHandle } from "../../../../platform";
import { I18n } from "../../../../src/i18n/I18n";
import { StarButton } from "../../../../src/kit/StarButton";
import { useVisibleEffect } from "../../../../src/navigation/useVisibleEffect";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface Props {
  /** From 1 to 5. */
  index: number;
  /** That of the chosen star. */
  currentRate: number;
  onPress: (index: number) => void;
}

/**
 * Milliseconds before the animation starts.
 */
const UNTIL_MOTION = 100;

/** One of five. The chosen one moves. */
export const Star = ({ index, currentRate, onPress }: Props) =>
  index === currentRate ? (
    <ChosenStar index={index} />
  ) : (
    <StarButton index={index} isFilled={index < currentRate} size={28} onPress={onPress} />
  );

/**
 * Star swaps one component for the other, so a newly chosen star mounts afresh and its effect
 * starts the animation.
 */
function ChosenStar({ index }: { index: number }) {
  const player = useRef<VectorAnimationHandle>(null);
  // Clearing the timer keeps the animation from starting after the star has gone; pausing stops
  // one that already runs.
  useVisibleEffect(() => {
    const timer = setTimeout(() => player.current?.play(), UNTIL_MOTION);
    return () => {
      clearTimeout(timer);
      player.current?.pause();
    };
  }, []);
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={I18n.t("star_of_five", { count: index })}
      style={styles.chosen}
    >
      <platform.views.VectorAnimation
        ref={player}
        source={ThemeManager.icons.starAnimation(index)}
        loop
        autoPlay={false}
        style={styles.animation}
      />
    </View>
  );
}

/**
 * The animation is 50 wide, but the negative margins leave it 30 in the row, close to the 28 of a
 * button.
 */
const styles = StyleSheet.create({
  chosen: { marginStart: -8, marginEnd: -12 },
  animation: { width: 50, height: 50 },
});
