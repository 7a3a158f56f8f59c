/*
 * Shows the delivery wishes of the cart and, beneath them, the shop's message about the
 * reservation. All of it is read from the store, and a changed wish goes out through the shipping
 * preference hook, so the parent passes nothing in.
 */
import { View } from "react-native";
import { Image } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { present } from "../../../../../src/utils/present";
import { DailyShippingPreferences } from "../DailyShippingPreferences";
import { hasAddress } from "../hasAddress";
import { useShippingPreference } from "../useShippingPreference";

/** How the cart is to come, and how long the shop keeps it for the customer. */
export function DailyShippingData() {
  const isAddressKnown = useAppSelector(({ cart }) => hasAddress(cart));
  // The selector returns the store's own value and present works on it afterwards. An array built
  // inside the selector could differ on each run and cause needless renders.
  const preferences = present(useAppSelector(({ cart }) => cart.dailyShippingPreferences));
  const message = useAppSelector(({ cart }) => cart.dailyCartReservationMessage);
  const setShippingPreference = useShippingPreference();
  // The address is a must, and then either part is enough: a message without wishes still shows,
  // and so do wishes without a message. The return stands after all the hooks to keep their order.
  if (!isAddressKnown || (preferences.length === 0 && !message)) return null;
  return (
    <View style={styles.block}>
      {preferences.length > 0 ? (
        <DailyShippingPreferences
          preferences={preferences}
          onChange={setShippingPreference}
          hideTitle
          controlStyle={styles.control}
        />
      ) : null}
      {message ? (
        <View style={styles.reservation}>
          <Image source={ThemeManager.icons.dailyCartReservationMessage()} style={styles.icon} />
          <Text allowFontScaling style={styles.message}>
            {message}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, paddingHorizontal: "$edgeSpacing", paddingVertical: 12 },
  control: { width: 30, alignItems: "center" },
  reservation: { flexDirection: "row", alignItems: "center", gap: 10 },
  icon: { width: 27, height: 27 },
  message: { flex: 1, fontSize: 13, lineHeight: 18 },
});
