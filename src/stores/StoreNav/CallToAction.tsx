/*
 * Shows one of the store's invitations at a time, fading from one to the next. A finished fade-out
 * moves the index on, which starts the effect again for the next entry.
 */
import { useRef, useState } from "react";
import { Animated } from "react-native";
import { ModuleHelper } from "../../cms/ModuleHelper";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { useStillness } from "../../kit/useStillness";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { styles } from "./styles";

interface Props {
  entries: readonly { text: string; linkUrl?: string }[];
  navigator: ScreenNavigator;
}

const fade = (opacity: Animated.Value, toValue: number, delay = 0) =>
  Animated.timing(opacity, { toValue, delay, duration: 250, useNativeDriver: true });

/** The store's invitations take turns. */
export function CallToAction({ entries, navigator }: Props) {
  const [current, setCurrent] = useState(0);
  const opacity = useRef(new Animated.Value(1)).current;
  // The hook stands first so that it is called on each render, whatever the number of entries.
  const isStill = useStillness() || entries.length < 2;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each entry has its own turn
  useVisibleEffect(() => {
    // A turn that was cut short may have left the text half faded.
    if (isStill) {
      opacity.setValue(1);
      return;
    }
    // A turn takes 250 ms in, 3000 ms of rest and 250 ms out.
    const turn = Animated.sequence([fade(opacity, 1), fade(opacity, 0, 3000)]);
    // A stopped turn reports finished as false, so the clean-up doesn't skip an entry. Of three
    // entries, index 2 leads back to 0.
    turn.start(({ finished }) => finished && setCurrent((index) => (index + 1) % entries.length));
    return () => turn.stop();
  }, [current, isStill, entries.length, opacity]);

  // The list may have shrunk since: index 4 of three entries gives 1. With no entries the
  // remainder is NaN, which finds nothing.
  const entry = entries[current % entries.length];
  if (!entry) return null;
  return (
    <Touchable
      accessibilityLabel={entry.text}
      onPress={() => ModuleHelper.handlePress({ item: entry, linkUrl: entry.linkUrl, navigator })}
      style={styles.callToAction}
    >
      <Animated.View style={{ opacity }}>
        <Text style={styles.callToActionText}>{entry.text}</Text>
      </Animated.View>
    </Touchable>
  );
}
