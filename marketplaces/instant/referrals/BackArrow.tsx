/*
 * Draws an arrow that pops the current screen off the navigator it is given.
 */
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

interface Props {
  navigator: ScreenNavigator;
  /**
   * Tints the icon; left out or empty, the icon keeps its own colours.
   */
  colour?: string;
}

/** The way back on a page without a top bar. */
export const BackArrow = ({ navigator, colour }: Props) => (
  <Touchable
    accessibilityLabel={I18n.t("menu_back")}
    onPress={() => void navigator.pop()}
    style={styles.button}
  >
    <Image source={ThemeManager.icons.back()} style={[styles.icon, colour ? { tintColor: colour } : null]} />
  </Touchable>
);

/**
 * A 22 icon centred in a 44 square leaves 11 to touch on each side. The top margin keeps the arrow
 * clear of a status bar the page is drawn behind.
 */
const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    marginTop: "$statusBarHeight",
    marginStart: 6,
  },
  icon: { width: 22, height: 22 },
});
