/*
 * Draws a round floating button with an upward arrow and leaves the scrolling itself to the
 * caller's onPress.
 */
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export const BackToTop = ({ onPress }: { onPress: () => void }) => (
  <Touchable accessibilityLabel={I18n.t("back_to_top")} onPress={onPress} style={styles.button}>
    <Image source={ThemeManager.icons.arrowTopBig()} style={styles.icon} />
  </Touchable>
);

/**
 * The radius is half of the 44 by 44 box, which makes it a circle; change them together. "end"
 * follows the reading direction.
 */
const styles = StyleSheet.create({
  button: {
    position: "absolute",
    end: 16,
    bottom: 16,
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 22,
    backgroundColor: "$whiteColor",
    boxShadow: "0 2px 8px rgba(29, 30, 36, 0.2)",
  },
  icon: { width: 20, height: 20 },
});
