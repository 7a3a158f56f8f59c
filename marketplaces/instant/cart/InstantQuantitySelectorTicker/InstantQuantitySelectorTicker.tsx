/*
 * Draws a stepper's number between a minus and a plus, or a plus alone while there is nothing to
 * take away. It holds no number itself: presses call the stepper's take and add, and the new count
 * comes back through the props. Colours, icons and boxes come from lookOf, so this component
 * decides what is shown and pressable, and the look decides how.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import type { Stepper } from "../../../../src/basket/useStepper";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { type Look, lookOf } from "./looks";
import { styles } from "./styles";

export interface InstantQuantitySelectorTickerProps {
  /** From `useCartQuantity`, or from `useStepper` where the number is only chosen. */
  stepper: Stepper;
  /** The least that minus leads to. */
  quantityMin?: number;
  /** Least width and height of a button. */
  size?: number;
  /**
   * Locks both buttons and pales them in any look.
   */
  disabled?: boolean;
  shadow?: boolean;
  /** The product page's, that of small strips, of banners in the banner's own colours, and of buying again. */
  isPDP?: boolean;
  isReorder?: boolean;
  isATCBanner?: boolean;
  isBuyAgain?: boolean;
  /**
   * The colours are read for a banner; the text stands beside the plus in any look while the
   * ticker is closed.
   */
  ctaProps?: { ctaColor?: string; ctaBgColor?: string; ctaText?: string };
  style?: StyleProp<ViewStyle>;
  quantityTextStyle?: StyleProp<TextStyle>;
}

/** Plus, and once there is something to take away, minus. */
export function InstantQuantitySelectorTicker(props: InstantQuantitySelectorTickerProps) {
  const { stepper, quantityMin = 0, size = 32, ctaProps = {}, disabled } = props;
  const { count, isBusy, isFull } = stepper;
  const look = lookOf(props);
  // Busy counts as open: while the first one is being added the count may still be 0, and the
  // loader needs its place between the buttons.
  const isOpen = count > 0 || isBusy;
  const color = { color: look.color };

  // Builds either button. A text, where given, is drawn and also read out in place of the
  // translated label. A button at its end is paled if its icon asks for that; one that merely
  // waits is locked but keeps its strength, so it doesn't flicker with each change.
  const button = (label: string, press: () => void, isAtEnd: boolean, icon: Look["plus"], text?: string) => (
    <Touchable
      accessibilityLabel={text ?? I18n.t(label)}
      disabled={disabled || isAtEnd || isBusy}
      onPress={press}
      style={[
        styles.button,
        { minWidth: size, minHeight: size },
        !isOpen && styles.alone,
        (disabled || (isAtEnd && icon.isFaded)) && styles.faded,
      ]}
    >
      <Image
        source={icon.source}
        style={[{ width: look.iconSize, height: look.iconSize }, icon.isTinted && { tintColor: look.color }]}
      />
      {text ? <Text style={[styles.text, color]}>{text}</Text> : null}
    </Touchable>
  );

  // At a count of 1 with a least of 0 the minus is read out as removal, because the next press
  // leads to none. With a least of 1 it keeps its usual label and is locked, as 1 is already the
  // end. The loader takes the number's place while the stepper is busy.
  return (
    <View style={[styles.box, look.box, props.shadow && styles.shadow, props.style]}>
      {isOpen ? (
        <>
          {button(
            count === 1 && quantityMin === 0 ? "cart_quantity_remove" : "quantity_less",
            stepper.take,
            count <= quantityMin,
            look.minus,
          )}
          {isBusy ? (
            <View style={[styles.busy, look.busy]}>
              <Loader size={look.iconSize} color={look.loaderColor} />
            </View>
          ) : (
            <Text
              accessibilityLiveRegion="polite"
              style={[styles.quantity, color, look.quantity, props.quantityTextStyle]}
            >
              {count}
            </Text>
          )}
        </>
      ) : null}
      {button("quantity_more", stepper.add, isFull, look.plus, isOpen ? undefined : ctaProps.ctaText)}
    </View>
  );
}
