import { Animated } from "react-native";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { useStillness } from "../useStillness";

const pulse = new Animated.Value(1);
let users = 0;

const to = (toValue: number) =>
  Animated.timing(pulse, { toValue, duration: 700, useNativeDriver: true, isInteraction: false });
const breathing = Animated.loop(Animated.sequence([to(0.5), to(1)]));

/** One slow pulse for all blocks of a page. It stands still where the phone is set to show less motion. */
export function usePulse(): Animated.Value {
  const prefersStillness = useStillness();
  useVisibleEffect(() => {
    if (prefersStillness) return;
    if (users++ === 0) breathing.start();
    return () => {
      if (--users > 0) return;
      breathing.stop();
      breathing.reset();
    };
  }, [prefersStillness]);
  return pulse;
}
