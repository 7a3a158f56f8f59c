/*
 * Plays a confetti animation over its parent while `visible` is set, without taking presses.
 */
import { View } from "react-native";
import { platform } from "../../../../platform";
import { fill } from "../../../../src/theme/fill";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface FoodCouponSuccessAnimationProps {
  visible: boolean;
  /**
   * Runs at the animation's end. Nothing is hidden by itself then; `visible` is the caller's to
   * change.
   */
  onFinish?: () => void;
}

/** Confetti over whatever it lies on, once each time that it becomes visible. */
export function FoodCouponSuccessAnimation({ visible, onFinish }: FoodCouponSuccessAnimationProps) {
  // Unmounting the animation is what makes `autoPlay` start it afresh next time.
  if (!visible) return null;
  const { VectorAnimation } = platform.views;
  return (
    <View aria-hidden pointerEvents="none" style={fill}>
      <VectorAnimation
        source={ThemeManager.images.aFoodConfetti()}
        autoPlay
        loop={false}
        onAnimationFinish={onFinish}
        style={fill}
      />
    </View>
  );
}
