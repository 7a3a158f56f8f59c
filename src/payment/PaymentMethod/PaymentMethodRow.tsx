/*
 * Draws the radio row that the payment methods share. The row appears only if its code is among
 * the valid methods, and it counts as selected when that code equals the current one. It holds no
 * choice itself: a press calls onPress, where the caller reports its method, and the new current
 * method comes back through the props.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Image, type ImageSource } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { styles } from "./styles";

export interface PaymentMethodInputs {
  validPaymentMethods?: readonly string[] | null;
  currentPaymentMethod?: string;
  /**
   * Dims the row and blocks its press. The details are drawn outside the touchable part, so this
   * doesn't block them.
   */
  disabled?: boolean;
  /** With the id of a card where one pays. */
  onChange: (method: string, cardId?: string) => void;
}

/**
 * The row has no use for onChange: each method binds its own code, and a card where it needs one,
 * in onPress.
 */
interface Props extends Omit<PaymentMethodInputs, "onChange"> {
  code: string;
  title: string;
  icon: ImageSource;
  onPress: () => void;
  /** Below the title. */
  children?: ReactNode;
  /** What else is to choose or to know, once the method is chosen. */
  renderDetails?: () => ReactNode;
}

/** A way to pay, where the shop offers it for this order. */
export function PaymentMethodRow(props: Props) {
  const { code, title, icon, validPaymentMethods, disabled, onPress, children, renderDetails } = props;
  if (!present(validPaymentMethods).includes(code)) return null;
  // A selected row can't be pressed again, though it isn't dimmed; a change of card has to come
  // from its details.
  const isSelected = props.currentPaymentMethod === code;
  const { radio2Checked, radio2Unchecked } = ThemeManager.icons;
  return (
    <View style={[styles.box, isSelected && styles.selectedBox]}>
      <Touchable
        testID={`payment_method_${code}_${isSelected}`}
        accessibilityLabel={undefined}
        accessibilityRole="radio"
        aria-checked={isSelected}
        disabled={disabled || isSelected}
        onPress={onPress}
        style={[styles.row, disabled && styles.dimmed]}
      >
        <Image source={(isSelected ? radio2Checked : radio2Unchecked)()} style={styles.mark} />
        <View style={styles.words}>
          <Text allowFontScaling style={styles.title}>
            {title}
          </Text>
          {children}
        </View>
        <Image source={icon} resizeMode="contain" style={styles.icon} />
      </Touchable>
      {isSelected ? renderDetails?.() : null}
    </View>
  );
}
