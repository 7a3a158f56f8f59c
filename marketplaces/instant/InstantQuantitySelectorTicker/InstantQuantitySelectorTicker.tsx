import { useRef, useState } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image, type ImageSource } from "../../../src/kit/Image";
import { Loader } from "../../../src/kit/Loader";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { debounce } from "../../../src/utils/debounce";

export interface InstantQuantitySelectorTickerProps {
  /** In the cart, as the owner knows it. */
  quantity: number;
  quantityMin?: number;
  quantityMax?: number;
  /** `show` sets the quantity that is shown, once the cart has answered. */
  onSelectQuantity: (quantity: number, show: (quantity: number) => void) => void;
  /** The owner's request is under way. */
  isLoading?: boolean;
  /** Reports only the last of several quick presses. */
  shouldDebounce?: boolean;
  debounceTime?: number;
  /** Least width and height of a button. */
  size?: number;
  disabled?: boolean;
  /** The small one of strips, and that of banners in the banner's own colours. */
  isReorder?: boolean;
  isATCBanner?: boolean;
  ctaProps?: { ctaColor?: string; ctaBgColor?: string; ctaText?: string };
  style?: StyleProp<ViewStyle>;
  quantityTextStyle?: StyleProp<TextStyle>;
}

/** Plus, and once there is something to take away, minus. It shows each press at once, ahead of the cart. */
export function InstantQuantitySelectorTicker(props: InstantQuantitySelectorTickerProps) {
  const { quantity, quantityMin = 1, quantityMax = Number.POSITIVE_INFINITY, size = 32 } = props;
  const { isLoading, isReorder, isATCBanner, ctaProps = {} } = props;
  const [shown, setShown] = useState(quantity);
  const [known, setKnown] = useState(quantity);
  if (quantity !== known) {
    setKnown(quantity);
    setShown(quantity);
  }

  const latest = useRef(props.onSelectQuantity);
  latest.current = props.onSelectQuantity;
  const [report] = useState(() => {
    const now = (wanted: number) => latest.current(wanted, setShown);
    return props.shouldDebounce ? debounce(now, props.debounceTime || 500) : now;
  });
  const select = (wanted: number) => {
    setShown(wanted);
    report(wanted);
  };

  const hasQuantity = shown > 0 || isLoading;
  const { icons, colors } = ThemeManager;
  const color = isATCBanner ? ctaProps.ctaColor : undefined;
  const iconSize = isReorder ? 12 : 16;
  const button = (label: string, wanted: number, isAtEnd: boolean, icon: ImageSource, text?: string) => (
    <Touchable
      accessibilityLabel={text ?? I18n.t(label)}
      disabled={props.disabled || isAtEnd || isLoading}
      onPress={() => select(wanted)}
      style={[
        styles.button,
        { minWidth: size, minHeight: size },
        !hasQuantity && styles.alone,
        isAtEnd && styles.atEnd,
      ]}
    >
      <Image
        source={icon}
        style={[{ width: iconSize, height: iconSize }, color ? { tintColor: color } : null]}
      />
      {text ? <Text style={[styles.text, color ? { color } : null]}>{text}</Text> : null}
    </Touchable>
  );

  const isFull = shown >= quantityMax;
  const plusIcon = isFull ? icons.instantReorderPlusTickerDisabled() : icons.instantReorderPlusTicker();
  const minusIcon = shown === 1 ? icons.instantReorderTickerTrash() : icons.instantReorderMinusTicker();
  return (
    <View style={[styles.box, props.style]}>
      {hasQuantity ? (
        <>
          {button(
            shown === 1 ? "cart_quantity_remove" : "quantity_less",
            shown - 1,
            shown <= quantityMin,
            minusIcon,
          )}
          {isLoading ? (
            <Loader size={iconSize} color={color ?? colors.instantCTAColor()} />
          ) : (
            <Text
              accessibilityLiveRegion="polite"
              style={[styles.quantity, color ? { color } : null, props.quantityTextStyle]}
            >
              {shown}
            </Text>
          )}
        </>
      ) : null}
      {button("quantity_more", shown + 1, isFull, plusIcon, hasQuantity ? undefined : ctaProps.ctaText)}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$instantCTAColor",
    backgroundColor: "$whiteColor",
  },
  button: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 4 },
  alone: { flexGrow: 1 },
  atEnd: { opacity: 0.4 },
  text: { fontSize: 13, fontWeight: "bold", color: "$instantCTAColor" },
  quantity: { fontSize: 13, fontWeight: "bold", color: "$instantCTAColor" },
});
