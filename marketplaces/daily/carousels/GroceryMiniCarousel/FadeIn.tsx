/*
 * Slides and fades its children in, driven by one animated value that goes from 0 to 1.
 */
import { type ReactNode, useEffect, useState } from "react";
import { Animated, type StyleProp, type ViewStyle } from "react-native";
import { isFirstTime } from "../../../../src/cms/rowMemory";
import { I18n } from "../../../../src/i18n/I18n";
import { Animation } from "../../../../src/kit/Animation";
import { useStillness } from "../../../../src/kit/useStillness";

interface Props {
  row: object;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Comes in from the side, the first time that its row shows. */
export function FadeIn({ row, style, children }: Props) {
  const isStill = useStillness();
  // Asked once per mount, in the initializer. A row that has entered before starts at 1, so it
  // stands still when mounted again.
  const [progress] = useState(() => new Animated.Value(isFirstTime(row, "entered") ? 0 : 1));
  useEffect(() => Animation.perform(progress, 1, 300), [progress]);
  // Starts 40 towards the reading direction's end, so it is mirrored in right-to-left languages.
  const from = I18n.isRTL() ? -40 : 40;
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
  const entering = isStill ? undefined : { opacity: progress, transform: [{ translateX }] };
  return <Animated.View style={[style, entering]}>{children}</Animated.View>;
}
