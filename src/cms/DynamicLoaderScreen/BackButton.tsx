/*
 * Draws a back button that floats over the page and pops the current screen.
 */
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/** The way back of a screen without a top bar, in the bar's place. */
export function BackButton({ navigator }: { navigator: ScreenNavigator }) {
  // The top offset is read at render, because the status bar's height depends on the device and
  // can't stand in the fixed styles below.
  return (
    <Touchable
      accessibilityLabel={I18n.t("back")}
      onPress={() => void navigator.pop()}
      style={[styles.button, { top: ThemeManager.metrics.statusBarHeight() }]}
    >
      <Image source={ThemeManager.icons.back()} style={styles.icon} />
    </Touchable>
  );
}

/**
 * Uses start and not left, so the button changes sides in a right-to-left layout.
 */
const styles = StyleSheet.create({
  button: {
    position: "absolute",
    start: 4,
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
  },
  icon: { width: 24, height: 24 },
});
