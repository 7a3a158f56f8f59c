/*
 * Draws a warning bubble while `useIsFarAway` finds the customer far from the selected address,
 * and nothing otherwise. The words are the caller's own, or a default that ends in an underlined
 * invitation to change the address. The whole bubble is one target, so a press on any part of it
 * runs `onPress`.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import type { AddressData } from "../../../../src/address/AddressData";
import { useIsFarAway } from "../../../../src/address/useIsFarAway";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

interface FoodFarAwayTooltipProps {
  selectedAddress: AddressData;
  /**
   * Goes straight to the hook, which reports its verdict through it.
   */
  onAlertVisibilityChange?: (isFar: boolean) => void;
  onPress?: () => void;
  /** In place of the invitation to change the address. */
  customText?: string;
  showArrow?: boolean;
  /**
   * Names the edge that the arrow sits on. It is also the key of the style that places the arrow,
   * so a new direction needs a style of the same name.
   */
  arrowDirection?: "bottom" | "top";
  wrapperStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Warns that the customer is far from where the food goes. */
export function FoodFarAwayTooltip(props: FoodFarAwayTooltipProps) {
  const { selectedAddress, onAlertVisibilityChange, onPress, customText, wrapperStyle, textStyle } = props;
  const { showArrow = true, arrowDirection = "bottom" } = props;
  // The component stays mounted while it draws nothing, so the hook goes on running and a later
  // verdict can bring the bubble back.
  if (!useIsFarAway(selectedAddress, onAlertVisibilityChange)) return null;
  return (
    <Touchable
      accessibilityLabel={undefined}
      activeOpacity={1}
      onPress={() => onPress?.()}
      style={[styles.bubble, wrapperStyle]}
    >
      {showArrow ? <View style={[styles.arrow, styles[arrowDirection]]} /> : null}
      <Text style={[styles.text, textStyle]}>
        {customText || (
          <>
            {I18n.t("food_seem_far_from_location")}{" "}
            <Text style={[styles.text, textStyle, styles.action]}>{I18n.t("food_change_address")}</Text>
          </>
        )}
      </Text>
    </Touchable>
  );
}

/**
 * The arrow is a square turned by 45 degrees and moved out by half its size: at 10 it sits at -5,
 * so its centre lies on the bubble's edge and only a triangle stands out.
 */
const ARROW = 10;

const styles = StyleSheet.create({
  bubble: {
    justifyContent: "center",
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: "$yellowColor",
  },
  arrow: {
    position: "absolute",
    start: 25,
    width: ARROW,
    height: ARROW,
    backgroundColor: "$yellowColor",
    transform: [{ rotate: "45deg" }],
  },
  top: { top: -ARROW / 2 },
  bottom: { bottom: -ARROW / 2 },
  text: { fontSize: 14, lineHeight: 20, color: "$foodChineseBlack" },
  action: { textDecorationLine: "underline" },
});
