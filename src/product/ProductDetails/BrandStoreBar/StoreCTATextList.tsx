/*
 * Rotates a list of short texts in one place, driven by a single animated value. An effect brings
 * the current text in, waits and takes it out; the end of that changes the index, which runs the
 * effect again for the next text.
 */
import { useRef, useState } from "react";
import { Animated } from "react-native";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { useStillness } from "../../../kit/useStillness";
import { useVisibleEffect } from "../../../navigation/useVisibleEffect";
import { ThemeManager } from "../../../theme/ThemeManager";
import { styles } from "./styles";

const shown = 1500;

const move = (value: Animated.Value, toValue: number, delay = 0) =>
  Animated.timing(value, { toValue, delay, duration: 300, useNativeDriver: true });

/** The store's invitations take turns: each comes from below, stays a while and leaves upwards. */
export function StoreCTATextList({ texts }: { texts: readonly string[] }) {
  const [storeCTAInfoTextIndex, setIndex] = useState(0);
  /** -1 is below its place, 1 above. */
  const place = useRef(new Animated.Value(-1)).current;
  // When stillness is asked for, the text stands in place and the turns stop.
  const isStill = useStillness();
  const { length } = texts;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each text has its own turn
  useVisibleEffect(() => {
    // The last text left at 1, where opacity is 0, so the jump back to -1 is not seen.
    place.setValue(isStill ? 0 : -1);
    if (isStill) return;
    let timer: ReturnType<typeof setTimeout>;
    // Wraps round: with 3 texts, index 2 leads to (2 + 1) % 3 = 0.
    const next = () => setIndex((index) => (index + 1) % length);
    const leave = () => move(place, 1).start(({ finished }) => finished && next());
    // A lone text comes in and stays. With more, a turn takes 200 + 300 + 1500 + 300 = 2300 ms.
    move(place, 0, 200).start(({ finished }) => {
      if (finished && length > 1) timer = setTimeout(leave, shown);
    });
    // Stopping the animation ends it with finished false, so neither callback starts another step
    // after the cleanup.
    return () => {
      clearTimeout(timer);
      place.stopAnimation();
    };
  }, [storeCTAInfoTextIndex, isStill, length, place]);

  return (
    <Animated.View
      style={[
        styles.invitation,
        {
          opacity: place.interpolate({ inputRange: [-1, 0, 1], outputRange: [0, 1, 0] }),
          transform: [
            { translateY: place.interpolate({ inputRange: [-1, 0, 1], outputRange: [12, 0, -12] }) },
          ],
        },
      ]}
    >
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
        {texts[storeCTAInfoTextIndex % length]}
      </Text>
      <Image source={ThemeManager.icons.productDetailsRightArrow()} style={styles.arrow} />
    </Animated.View>
  );
}
