import { useMemo, useRef } from "react";
import { Platform, View } from "react-native";
import { platform, type VectorAnimationHandle } from "../../../../platform";
import { I18n } from "../../../../src/i18n/I18n";
import { HapticsView } from "../../../../src/kit/HapticsView";
import { Image } from "../../../../src/kit/Image";
import { Touchable } from "../../../../src/kit/Touchable";
import { useVisibleEffect } from "../../../../src/navigation/useVisibleEffect";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { AndroidHapticsStyles } from "../../../../src/utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../../../src/utils/IOSHapticsStyles";

interface Props {
  /** From 1 to 5. */
  index: number;
  /** That of the chosen star. */
  currentRate: number;
  onPress: (index: number) => void;
}

const UNTIL_MOTION = 100;

/** One of five. The chosen one moves. */
export function Star({ index, currentRate, onPress }: Props) {
  const label = I18n.t("food_rating_star", { count: index });
  if (index === currentRate) return <ChosenStar index={index} label={label} />;
  return (
    <HapticsView hapticsStyle={Platform.OS === "ios" ? IOSHapticsStyles.SOFT : AndroidHapticsStyles.CONFIRM}>
      <Touchable accessibilityLabel={label} onPress={() => onPress(index)}>
        <Image source={ThemeManager.icons.ratingStars(index < currentRate)} style={styles.star} />
      </Touchable>
    </HapticsView>
  );
}

function ChosenStar({ index, label }: { index: number; label: string }) {
  const player = useRef<VectorAnimationHandle>(null);
  // Another document, even an equal one, would begin anew.
  const animation = useMemo(() => ThemeManager.icons.starAnimation(index), [index]);
  useVisibleEffect(() => {
    const timer = setTimeout(() => player.current?.play(), UNTIL_MOTION);
    return () => {
      clearTimeout(timer);
      player.current?.pause();
    };
  }, []);
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={label} style={styles.chosen}>
      <platform.views.VectorAnimation
        ref={player}
        source={animation}
        loop
        autoPlay={false}
        style={styles.animation}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  star: { width: 28, height: 28 },
  chosen: { marginStart: -8, marginEnd: -12 },
  animation: { width: 50, height: 50 },
});
