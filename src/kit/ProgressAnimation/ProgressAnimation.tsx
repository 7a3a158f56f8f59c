import { useEffect, useRef } from "react";
import { Animated, Easing, type StyleProp, type ViewStyle } from "react-native";
import { platform, type VectorAnimationHandle, type VectorAnimationProps } from "../../../platform";
import { Animation } from "../Animation";
import { useStillness } from "../useStillness";

export interface ProgressAnimationProps {
  source: VectorAnimationProps["source"];
  /** The moment that it runs to, from 0 to 1. */
  progress: number;
  /** Where it stands at first; without it, where it would run to. */
  initialProgress?: number;
  onShown?: () => void;
  style?: StyleProp<ViewStyle>;
}

const wholeRun = 1000;

/** A vector animation that stands still until something has come on, and then runs that far. */
export function ProgressAnimation(props: ProgressAnimationProps) {
  const { source, progress, initialProgress = progress, onShown, style } = props;
  const player = useRef<VectorAnimationHandle>(null);
  const value = useRef(new Animated.Value(initialProgress)).current;
  const moment = useRef(initialProgress);
  const duration = useStillness() ? 0 : wholeRun;

  useEffect(() => {
    const id = value.addListener((now) => {
      moment.current = now.value;
      player.current?.seek(now.value);
    });
    return () => value.removeListener(id);
  }, [value]);
  useEffect(() => Animation.perform(value, progress, duration, Easing.linear), [value, progress, duration]);

  return (
    <platform.views.VectorAnimation
      ref={player}
      source={source}
      loop={false}
      onLayout={() => {
        player.current?.seek(moment.current);
        onShown?.();
      }}
      style={style}
    />
  );
}
