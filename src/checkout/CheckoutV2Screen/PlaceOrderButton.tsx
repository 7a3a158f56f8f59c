/*
 * Draws the button that places the order and derives its whole look from isEnabled: haptics,
 * touch, colours and the moving arrow switch together. While enabled, an empty box as wide as the
 * arrow stands on the other side of the label, so the label stays centred. Both disappear when it
 * is disabled.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { HapticsView, type HapticsViewProps } from "../../kit/HapticsView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface Props extends Pick<HapticsViewProps, "hapticsStyle"> {
  /**
   * It also ends up in the testID, which therefore changes with it: place_order_button_true or
   * place_order_button_false.
   */
  isEnabled: boolean;
  onPress: () => void;
  /** The arrow goes on moving. */
  loop?: boolean;
}

/** The press that orders, felt firmly. */
export const PlaceOrderButton = ({ isEnabled, onPress, hapticsStyle, loop = false }: Props) => (
  <HapticsView hapticsStyle={hapticsStyle} disabled={!isEnabled}>
    <Touchable
      testID={`place_order_button_${isEnabled}`}
      accessibilityLabel={I18n.t("place_order_button")}
      disabled={!isEnabled}
      onPress={onPress}
      style={[styles.button, !isEnabled && styles.disabled]}
    >
      {isEnabled ? <View style={styles.arrow} /> : null}
      <Text allowFontScaling numberOfLines={2} style={[styles.text, !isEnabled && styles.disabledText]}>
        {I18n.t("place_order_button")}
      </Text>
      {isEnabled ? (
        <platform.views.VectorAnimation
          source={ThemeManager.icons.checkoutArrowAnimation()}
          autoPlay
          loop={loop}
          style={[styles.arrow, styles.onward]}
        />
      ) : null}
    </Touchable>
  </HapticsView>
);

/**
 * The arrow's transform is a function, so I18n.isRTL() isn't called while this object is being
 * built. It gives a scaleX of -1, a mirrored arrow, for right-to-left languages and 1 otherwise.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 48,
    paddingVertical: 6,
    borderRadius: 6,
    backgroundColor: "$accentColor",
  },
  disabled: { backgroundColor: "$zarnGrey3" },
  arrow: { width: 20, height: 20 },
  onward: { transform: () => [{ scaleX: I18n.isRTL() ? -1 : 1 }] },
  text: { flexShrink: 1, textAlign: "center", fontSize: 16, fontWeight: "bold", color: "$whiteColor" },
  disabledText: { color: "$zarnGrey1" },
});
