/*
 * Shows a customer who picks up the food a button for directions and one to call the outlet, each
 * if the restaurant has the address or phone for it. Directions push a screen that gets the whole
 * restaurant, and the call goes through `callPhone`.
 */
import { View } from "react-native";
import { callPhone } from "../../../../src/device/callPhone";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { FoodRestaurantData } from "../../FoodRestaurantData";

interface OutletLinksProps {
  navigator: ScreenNavigator;
  restaurant: FoodRestaurantData;
}

/** For who comes for the food: the way there, and whom to call. */
export function OutletLinks({ navigator, restaurant }: OutletLinksProps) {
  const { deliveryType, address, phone, customerDistance } = restaurant;
  // Returns before the row is drawn, since its padding would leave an empty band even without
  // buttons.
  if (deliveryType !== "self_pickup" || !(address || phone)) return null;
  // A missing distance and one of 0 both leave the title bare; 3 adds the `food_kilometres` text
  // for 3 in brackets.
  const distance = customerDistance ? ` (${I18n.t("food_kilometres", { count: customerDistance })})` : "";
  const showOutletDirectionsScreen = () =>
    void navigator.push({ screen: "zarn.FoodOutletDirectionsScreen", passProps: { restaurant } });
  // The separator needs both buttons, so a single one stands without a line beside it.
  return (
    <View style={styles.links}>
      {address ? (
        <Button
          title={`${I18n.t("food_directions")}${distance}`}
          onPress={showOutletDirectionsScreen}
          textStyle={styles.text}
        />
      ) : null}
      {address && phone ? <View style={styles.separator} /> : null}
      {phone ? (
        <Button title={I18n.t("food_call_outlet")} onPress={() => callPhone(phone)} textStyle={styles.text} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  links: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 8,
  },
  text: { fontSize: 14, fontWeight: "600", color: "$accentColor" },
  separator: { width: 1, height: 16, marginHorizontal: 14, backgroundColor: "$foodBrightGray" },
});
