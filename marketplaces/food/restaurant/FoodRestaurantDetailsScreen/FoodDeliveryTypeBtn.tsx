/*
 * Draws one radio button with an icon and a text for choosing how the food is handed over. It
 * keeps no state: the parent says which one is selected and changes that when onPress is called.
 */
import { platform } from "../../../../platform";
import { Image, type ImageSource } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

export interface FoodDeliveryTypeBtnProps {
  icon: ImageSource;
  text: string;
  selected: boolean;
  /**
   * Greys the button; a press then goes to onDisabledPress if there is one.
   */
  disabled?: boolean;
  onPress: () => void;
  /** Says why it can't be chosen. */
  onDisabledPress?: () => void;
}

/** One of the ways in which the food comes to the customer. */
export function FoodDeliveryTypeBtn(props: FoodDeliveryTypeBtnProps) {
  const { icon, text, selected, disabled = false, onPress, onDisabledPress } = props;
  // Selected wins over disabled. The colour of the look tints the icon as well as the text, and
  // without a look the icon keeps its own colours.
  const look = selected ? styles.selected : disabled ? styles.disabled : null;
  // A selected button takes no press. A disabled one still does if it can explain itself, but
  // doesn't fade under the finger.
  return (
    <Touchable
      accessibilityLabel={text}
      accessibilityRole="radio"
      aria-checked={selected}
      disabled={selected || (disabled && !onDisabledPress)}
      activeOpacity={disabled ? 1 : undefined}
      onPress={disabled ? onDisabledPress : onPress}
      style={styles.button}
    >
      {selected ? (
        <platform.views.Gradient
          colors={["#FB4689", "#FB4689CF", "#FB4689"]}
          locations={[0, 0.5, 1]}
          start={{ x: 0.02, y: 0.66 }}
          end={{ x: 0.98, y: 0.34 }}
          style={[fill, styles.ground]}
        />
      ) : null}
      <Image source={icon} style={[styles.icon, look && { tintColor: look.color }]} />
      <Text style={[styles.text, look]}>{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    // Two buttons of 132 need 264. A screen of 320 with edges of 16 leaves 288, so each gets at
    // least 132; one of 280 leaves 248, and the content sets the width.
    minWidth: () => {
      const { screenWidth, edgeSpacing } = ThemeManager.metrics;
      return screenWidth() - 2 * edgeSpacing() >= 264 ? 132 : undefined;
    },
    height: 32,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 12,
  },
  ground: { borderRadius: 16 },
  icon: { width: 18, height: 18, marginEnd: 5 },
  text: { fontSize: "$increasedBaseFont", fontWeight: "bold", color: "$charcoalGreyColor" },
  selected: { color: "$whiteColor" },
  disabled: { color: "$foodGullGray" },
});
