/*
 * Draws a button with an icon that opens the terms of a card in an overlay. The text travels along
 * in the overlay's props.
 */
import { I18n } from "../i18n/I18n";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";

interface Props {
  navigator: ScreenNavigator;
  /** The terms themselves; without them there is no button. */
  text?: string;
}

/**
 * An empty text counts as none, so the overlay is never opened from here with nothing to read.
 */
export const TermsButton = ({ navigator, text }: Props) =>
  text ? (
    <Touchable
      accessibilityLabel={undefined}
      onPress={() =>
        void navigator.showOverlay({ screen: "zarn.GameCardsRedeemInfoScreen", passProps: { text } })
      }
      style={styles.button}
    >
      <Image source={ThemeManager.icons.gameCardsTnc()} style={styles.icon} />
      <Text allowFontScaling style={styles.text}>
        {I18n.t("gm_c_tnc_btn")}
      </Text>
    </Touchable>
  ) : null;

/**
 * The row is at least 44 high, a common least size for touch, though its icon has only 18.
 */
const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center", gap: 6, minHeight: 44 },
  icon: { width: 18, height: 18 },
  text: { fontSize: 14, fontWeight: "600" },
});
