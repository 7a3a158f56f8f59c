/*
 * Shows a round button once a list is scrolled further than one screen height, and leaves the
 * scrolling itself to `onPress`. It listens to the animated offset and keeps just a yes or no as
 * state.
 */
import { useEffect, useState } from "react";
import type { Animated } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { Touchable } from "../Touchable";

interface Props {
  /** How far the list is scrolled. */
  offset: Animated.Value;
  onPress: () => void;
}

/** The way back up, for whoever has come further than one screen. */
export function BackToTop({ offset, onPress }: Props) {
  const [isShown, setShown] = useState(false);
  // Setting the same boolean again changes nothing, so the button doesn't redraw with every scroll
  // event. The listener is removed on unmounting or when another offset is passed; otherwise it
  // would go on setting state.
  useEffect(() => {
    const id = offset.addListener(({ value }) => setShown(value > ThemeManager.metrics.screenHeight()));
    return () => offset.removeListener(id);
  }, [offset]);
  if (!isShown) return null;
  return (
    <Touchable accessibilityLabel={I18n.t("back_to_top")} onPress={onPress} style={styles.button}>
      <Image source={ThemeManager.icons.arrowTopBig()} style={styles.icon} />
    </Touchable>
  );
}

/**
 * With `bottom` at 100% the button floats above its parent's top edge, and `end` follows the
 * reading direction.
 */
const styles = StyleSheet.create({
  button: {
    position: "absolute",
    bottom: "100%",
    end: "$edgeSpacing",
    width: 44,
    height: 44,
    marginBottom: 16,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 22,
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow(0.2),
  },
  icon: { width: 20, height: 20 },
});
