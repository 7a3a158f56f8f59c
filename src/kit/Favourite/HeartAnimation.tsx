import { useEffect, useRef } from "react";
import { Animated, Easing } from "react-native";
import { platform, type VectorAnimationHandle } from "../../../platform";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Animation } from "../Animation";
import { useStillness } from "../useStillness";

const FILLS_IN = 1000;

interface Props {
  isHeld: boolean;
  onShown: () => void;
}

/** A heart that fills when its product is saved, and empties when it is taken out. */
export function HeartAnimation({ isHeld, onShown }: Props) {
  const player = useRef<VectorAnimationHandle>(null);
  const end = isHeld ? 1 : 0;
  const progress = useRef(new Animated.Value(end)).current;
  const duration = useStillness() ? 0 : FILLS_IN;

  useEffect(() => {
    const id = progress.addListener(({ value }) => player.current?.seek(value));
    return () => progress.removeListener(id);
  }, [progress]);
  useEffect(() => Animation.perform(progress, end, duration, Easing.linear), [progress, end, duration]);

  return (
    <platform.views.VectorAnimation
      ref={player}
      source={ThemeManager.icons.favouriteAnimation()}
      loop={false}
      onLayout={() => {
        player.current?.seek(end);
        onShown();
      }}
      style={styles.heart}
    />
  );
}

const styles = StyleSheet.create({ heart: { position: "absolute", width: 30, height: 30 } });
