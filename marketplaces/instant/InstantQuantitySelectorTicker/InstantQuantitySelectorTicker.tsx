/*
 * Draws the buttons that change how many of a product are in the basket. The count and the two
 * actions live in the stepper passed in; nothing is kept here, so a press shows once a new stepper
 * is rendered. At zero there is just a plus, which fills the box and may carry a text. From one
 * on, or while a change runs, minus and the count or a loader stand before it.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import type { Stepper } from "../../../src/basket/useStepper";
import { I18n } from "../../../src/i18n/I18n";
import { Image, type ImageSource } from "../../../src/kit/Image";
import { Loader } from "../../../src/kit/Loader";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

export interface InstantQuantitySelectorTickerProps {
  stepper: Stepper;
  /** Least width and height of a button. */
  size?: number;
  disabled?: boolean;
  /** The small one of strips, and that of banners in the banner's own colours. */
  isReorder?: boolean;
  isATCBanner?: boolean;
  /**
   * ctaColor counts only with isATCBanner, but ctaText on any variant, as long as there is no
   * quantity.
   */
  ctaProps?: { ctaColor?: string; ctaBgColor?: string; ctaText?: string };
  style?: StyleProp<ViewStyle>;
  quantityTextStyle?: StyleProp<TextStyle>;
}

/** Plus, and once there is something to take away, minus. */
export function InstantQuantitySelectorTicker(props: InstantQuantitySelectorTickerProps) {
  const { stepper, size = 32, isReorder, isATCBanner, ctaProps = {} } = props;
  const { count, isBusy, isFull } = stepper;
  // A first add is busy while the count is still 0. Taking that for a quantity brings up the
  // loader at once, beside a minus that is switched off because the count is 0.
  const hasQuantity = count > 0 || isBusy;
  const { icons, colors } = ThemeManager;
  const color = isATCBanner ? ctaProps.ctaColor : undefined;
  const iconSize = isReorder ? 12 : 16;
  // Builds both buttons. Being busy blocks presses without fading the button; only an end of the
  // range fades it. A given text is shown beside the icon and read out in place of the label.
  const button = (label: string, press: () => void, isAtEnd: boolean, icon: ImageSource, text?: string) => (
    <Touchable
      accessibilityLabel={text ?? I18n.t(label)}
      disabled={props.disabled || isAtEnd || isBusy}
      onPress={press}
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

  const plusIcon = isFull ? icons.instantReorderPlusTickerDisabled() : icons.instantReorderPlusTicker();
  // Taking away the last one removes the product, so at 1 the icon turns into a bin, and the label
  // changes with it.
  const minusIcon = count === 1 ? icons.instantReorderTickerTrash() : icons.instantReorderMinusTicker();
  return (
    <View style={[styles.box, props.style]}>
      {hasQuantity ? (
        <>
          {button(
            count === 1 ? "cart_quantity_remove" : "quantity_less",
            stepper.take,
            count === 0,
            minusIcon,
          )}
          {isBusy ? (
            <Loader size={iconSize} color={color ?? colors.instantCTAColor()} />
          ) : (
            <Text
              accessibilityLiveRegion="polite"
              style={[styles.quantity, color ? { color } : null, props.quantityTextStyle]}
            >
              {count}
            </Text>
          )}
        </>
      ) : null}
      {button("quantity_more", stepper.add, isFull, plusIcon, hasQuantity ? undefined : ctaProps.ctaText)}
    </View>
  );
}

/**
 * alone lets a single plus take the whole width where the box is wider than its button.
 */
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
