/*
 * Draws a minus button, the quantity and a plus button, and asks the owner for the neighbouring
 * number on a press. One inner function builds both buttons, with colours from getLook and select
 * as the press. If the owner returns a promise, isLoading blocks both buttons and a loader is
 * shown until the promise settles. The quantity is not stored here, so the number changes with the
 * prop.
 */
import { useState } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { Loader } from "../Loader";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import { getLook, styles } from "./styles";

export interface QuantitySelectorTickerProps {
  quantity: number;
  quantityMin?: number;
  quantityMax?: number;
  /** The owner keeps the quantity. While a promise that it returns is open, the control waits. */
  onSelectQuantity: (quantity: number) => unknown;
  /** Of the buttons. */
  size?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  quantityTextStyle?: StyleProp<TextStyle>;
}

/** Minus, a quantity and plus, which never leave the bounds. */
export function QuantitySelectorTicker(props: QuantitySelectorTickerProps) {
  const { quantityMin = 1, quantityMax = Number.POSITIVE_INFINITY, size = 28 } = props;
  // A quantity that comes as text must be converted first, or "2" + 1 would give "21".
  const quantity = Number(props.quantity);
  const [isLoading, setLoading] = useState(false);
  // With an opacity of 0 the buttons and the number keep their room, so the row does not change
  // its size while loading.
  const hidden = isLoading && styles.hidden;

  const select = (wanted: number) => {
    // The clamp matters when the quantity lies outside the bounds: from 8 with a maximum of 5,
    // minus wants 7 and the owner is told 5.
    const change = props.onSelectQuantity(Math.max(quantityMin, Math.min(quantityMax, wanted)));
    if (!(change instanceof Promise)) return;
    setLoading(true);
    const end = () => setLoading(false);
    // The same function serves both outcomes, so a rejection unlocks the buttons as well. It also
    // counts as handled here and is not shown, so the owner has to report a failure.
    change.then(end, end);
  };
  const button = (kind: "minus" | "plus", label: string, wanted: number, isAtEnd: boolean) => {
    // Loading is left out of this flag, so the colours stay those of an enabled button while
    // presses are blocked.
    const disabled = props.disabled || isAtEnd;
    const { fill, border, icon } = getLook(kind, disabled);
    return (
      <Touchable
        accessibilityLabel={label}
        disabled={disabled || isLoading}
        onPress={() => select(wanted)}
        style={[
          styles.button,
          {
            width: size,
            height: size,
            backgroundColor: fill,
            borderColor: border,
            borderWidth: border ? 1 : 0,
          },
          hidden,
        ]}
      >
        <Image
          source={kind === "minus" ? ThemeManager.icons.minusTicker() : ThemeManager.icons.plusTicker()}
          style={{ width: size / 2, height: size / 2, tintColor: icon }}
        />
      </Touchable>
    );
  };

  return (
    <View style={[styles.row, props.style]}>
      {button("minus", I18n.t("quantity_less"), quantity - 1, quantity <= quantityMin)}
      <Text accessibilityLiveRegion="polite" style={[styles.quantity, props.quantityTextStyle, hidden]}>
        {quantity}
      </Text>
      {button("plus", I18n.t("quantity_more"), quantity + 1, quantity >= quantityMax)}
      {isLoading && <Loader size={size} style={styles.loader} />}
    </View>
  );
}
