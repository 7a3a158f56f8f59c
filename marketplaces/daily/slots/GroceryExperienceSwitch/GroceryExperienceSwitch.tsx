/*
 * Draws one row with the mode's title, the text of gmmSlot and a switch that mirrors the cart in
 * the store. The row keeps no state of its own: a press hands the props to openModeSheet, and the
 * switch moves once the cart's checkoutMode has changed in the store.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { SwitchFace } from "../../../../src/kit/Switch";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { isAutoCheckout } from "../../isAutoCheckout";
import { slotText } from "../slotText";
import type { GroceryExperienceSwitchProps } from "./GroceryExperienceSwitchProps";
import { openModeSheet } from "./openModeSheet";

/** Whether the shop orders by itself, and when that would come. A press explains the other way, and asks. */
export function GroceryExperienceSwitch(props: GroceryExperienceSwitchProps) {
  // Read from the store and not from a prop, so the row follows a change that was made on the
  // sheet.
  const isAuto = useAppSelector(({ groceryCart }) => isAutoCheckout(groceryCart.cartData.checkoutMode));
  const { gmmSlot, style } = props;
  // The whole row is one control: role, checked state and press sit on the Touchable, while
  // SwitchFace gets just the value.
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="switch"
      aria-checked={isAuto}
      onPress={() => openModeSheet(props)}
      style={[styles.row, style]}
    >
      <Image source={ThemeManager.icons.groceryGmmBall()} style={styles.icon} />
      <View style={styles.texts}>
        <Text allowFontScaling style={styles.title}>
          {I18n.t("grocery_good_morning_mode")}
        </Text>
        <Text allowFontScaling style={styles.slot}>
          {slotText(gmmSlot)}
        </Text>
      </View>
      <SwitchFace value={isAuto} />
    </Touchable>
  );
}

/**
 * The "$" names are theme tokens, which React Native's own StyleSheet doesn't know, so the import
 * from the theme folder matters.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 14,
    borderRadius: 8,
    backgroundColor: "$dailyScotchMistColor",
  },
  icon: { width: 28, height: 28 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 13, color: "$groceryShuttleGray" },
  slot: { fontSize: 15, fontWeight: "bold" },
});
