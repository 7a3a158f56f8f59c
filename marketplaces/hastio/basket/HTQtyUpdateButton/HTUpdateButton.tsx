/*
 * Draws one round button of the quantity stepper. The type picks the sign or bin and the spoken
 * label, but not what happens: that is the action's affair.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { Icons } from "../../theme/Icons";
import { HTColors } from "../../theme/tokens";

export interface HTUpdateButtonProps {
  /**
   * "remove" and "decrement" differ here in look and label alone.
   */
  type: "remove" | "decrement" | "increment";
  action: () => void;
  isDisabled?: boolean;
  /**
   * Applied last, so it can override the size and even the disabled background.
   */
  customBtnStyle?: StyleProp<ViewStyle>;
}

/**
 * Translation keys for screen readers, as a bin or a bare sign doesn't say what it does. A new
 * type needs an entry here, or the lookup by type won't compile.
 */
const labels = {
  remove: "cart_quantity_remove",
  decrement: "quantity_less",
  increment: "quantity_more",
} as const;

/** One more, one less, or none of it. */
export const HTUpdateButton = ({ type, action, isDisabled = false, customBtnStyle }: HTUpdateButtonProps) => (
  <Touchable
    accessibilityLabel={I18n.t(labels[type])}
    disabled={isDisabled}
    onPress={action}
    style={[styles.button, isDisabled && styles.disabled, customBtnStyle]}
  >
    {type === "remove" ? (
      <Image source={Icons.bin()} style={styles.bin} />
    ) : (
      <Text style={[styles.sign, isDisabled && styles.disabledSign]}>{type === "increment" ? "+" : "-"}</Text>
    )}
  </Touchable>
);

/**
 * The radius is at least half of the 24 by 24 size, which makes a circle; a much larger custom
 * size needs a larger radius too.
 */
const styles = StyleSheet.create({
  button: {
    width: 24,
    height: 24,
    borderRadius: 24,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: HTColors.fadedPrimary,
  },
  disabled: { backgroundColor: HTColors.searchBackground },
  bin: { width: 14, height: 14 },
  sign: { fontSize: 18, lineHeight: 22, fontWeight: "bold", color: HTColors.primary },
  disabledSign: { color: HTColors.fontChild },
});
