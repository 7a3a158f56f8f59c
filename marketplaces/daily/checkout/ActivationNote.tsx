/*
 * Shows a short note in the checkout when the shop is to order by itself but the cart still
 * reports errors. It reads everything from the cart in the store, takes no props, and draws
 * nothing otherwise.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { useAppSelector } from "../../../src/store/AppHooks";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { isAutoCheckout } from "../isAutoCheckout";

/** The shop can't order by itself before it knows how that is paid. */
export function ActivationNote() {
  // Both conditions must hold. What the errors are doesn't matter, only that there is at least one
  // key; a missing or null `errorState` counts as none.
  const isNeeded = useAppSelector(
    ({ groceryCart: { cartData } }) =>
      isAutoCheckout(cartData.checkoutMode) && Object.keys(cartData.errorState ?? {}).length > 0,
  );
  if (!isNeeded) return null;
  return (
    <View style={styles.box}>
      <Image source={ThemeManager.icons.groceryOrangeCircle()} style={styles.icon} />
      <Text allowFontScaling style={styles.text}>
        {I18n.t("grocery_activate_good_morning")}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    marginTop: 16,
    padding: 12,
    borderRadius: 8,
    backgroundColor: "$lightOrangeColor",
  },
  icon: { width: 20, height: 20 },
  text: { flex: 1, fontSize: 13, lineHeight: 19 },
});
