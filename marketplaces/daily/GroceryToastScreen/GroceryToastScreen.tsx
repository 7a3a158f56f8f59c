/*
 * Fades a message in at the bottom of the screen, keeps it for a while and fades it out again
 * before asking the navigator to dismiss the overlay. The steps form a chain: the end of the
 * fade-in starts the timer, and the timer or the close button calls `hide`. One animated value
 * drives both the opacity and the small upward slide.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { Animated, Easing, View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Animation } from "../../../src/kit/Animation";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

const MODES = { SUCCESS: "success", ERROR: "error" } as const;

export interface GroceryToastScreenProps extends ScreenProps {
  message: string;
  /**
   * Derived from `MODES`, so a mode added there is accepted here as well: now "success" or
   * "error".
   */
  mode: (typeof MODES)[keyof typeof MODES];
}

const FADE = 150;
const STAY = 4000;

/** Says at the bottom of the screen what came of something, and goes by itself. */
export const GroceryToastScreen: ScreenComponent<GroceryToastScreenProps> & { MODES: typeof MODES } = ({
  navigator,
  message,
  mode,
}) => {
  const presence = useRef(new Animated.Value(0)).current;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Clears the timer first, so that a toast closed by hand isn't hidden a second time when its
  // four seconds are up. The overlay is dismissed only after the fade, or the toast would vanish
  // at a stroke.
  const hide = () => {
    clearTimeout(timer.current);
    Animation.perform(presence, 0, FADE, Easing.linear, () => void navigator.dismissOverlay());
  };
  // `hide` is a new function on each render. Called through an effect event, it needn't be a
  // dependency of the effect below, where it would restart the fade and the timer at every render.
  const stay = useEffectEvent(() => {
    timer.current = setTimeout(hide, STAY);
  });
  // The stay is counted from the end of the fade-in, so hiding starts about 4150 ms after
  // mounting. The cleanup keeps the timer from firing once the toast is gone.
  useEffect(() => {
    Animation.perform(presence, 1, FADE, Easing.linear, () => stay());
    return () => clearTimeout(timer.current);
  }, [presence]);

  const { groceryToastError, groceryToastSuccess, groceryToastClose } = ThemeManager.icons;
  const isError = mode === MODES.ERROR;
  // Starts 10 lower and rises into place: at a presence of 0.5 it is still 5 below. On hiding it
  // sinks the same way.
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [10, 0] });
  return (
    <View pointerEvents="box-none" style={styles.screen}>
      <Animated.View
        accessibilityRole="alert"
        accessibilityLiveRegion="polite"
        style={[styles.toast, isError && styles.error, { opacity: presence, transform: [{ translateY }] }]}
      >
        <Image source={isError ? groceryToastError() : groceryToastSuccess()} style={styles.icon} />
        <Text allowFontScaling style={styles.message}>
          {message}
        </Text>
        <View style={styles.line} />
        <Touchable accessibilityLabel={I18n.t("close")} onPress={hide}>
          <Image source={groceryToastClose()} style={styles.icon} />
        </Touchable>
      </Animated.View>
    </View>
  );
};
GroceryToastScreen.MODES = MODES;
// The overlay covers the whole screen, so it has to let touches outside the toast through to the
// screen beneath.
GroceryToastScreen.options = () => ({
  layout: { componentBackgroundColor: "transparent" },
  overlay: { interceptTouchOutside: false },
});

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: "flex-end",
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + $edgeSpacing",
  },
  toast: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 50,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: "$blackColor",
  },
  error: { backgroundColor: "$groceryRed" },
  icon: { width: 20, height: 20 },
  message: { flex: 1, fontSize: 14, lineHeight: 20, color: "$whiteColor" },
  line: { alignSelf: "stretch", width: 1, backgroundColor: "rgba(255, 255, 255, 0.4)" },
});
