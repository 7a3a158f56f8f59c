/*
 * Shows the address the order is bound for, with a button to change it, or the restaurant's own
 * name and address when the customer collects the food. The delivery type in the session data
 * decides between the two, and the button and the distance warning exist only for delivery. Both
 * of these lead to `onAddressChange`, but only the button asks for tracking.
 */
import { View } from "react-native";
import { AddressLabel } from "../../../../src/address/AddressLabel";
import { I18n } from "../../../../src/i18n/I18n";
import { joinWords } from "../../../../src/i18n/joinWords";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { FoodFarAwayTooltip } from "../../notices/FoodFarAwayTooltip";
import { onAddressChange } from "../sessionChanges";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { Section } from "./Section";

/** Where the food goes, or where the customer goes for it. */
export function DeliveryAddress({ checkout }: CheckoutPartProps) {
  const { data, restaurantData } = useCheckoutState(checkout);
  // The address book may be loaded again meanwhile.
  useAppSelector(({ address }) => address.addresses);
  // Until there is session data this is false, so the section starts out as a delivery.
  const isCollected = data?.deliveryType === "self_pickup";
  const { name, address: place } = restaurantData.restaurant;
  // Read from the checkout on each render and not from a hook, which is why the subscription to
  // the address book above matters although its result is dropped: without it a reloaded book
  // alone would not render this part again.
  const address = checkout.getSelectedAddress();
  // An address without a label gets an empty one, and the title line is left out if the text found
  // for it is empty.
  const { label = "", streetAddress, area } = address;
  const title = isCollected ? name : AddressLabel.getLabelTextFromIdOrText(label);
  const details = isCollected ? place : joinWords([streetAddress, area]);
  return (
    <Section title={I18n.t(isCollected ? "food_pick_up_at" : "food_delivering_to")}>
      <View style={styles.row}>
        <Image source={ThemeManager.icons.addressPin()} resizeMode="contain" style={styles.icon} />
        <View style={styles.texts}>
          {title ? <Text style={styles.title}>{title}</Text> : null}
          <Text style={styles.details}>{details}</Text>
        </View>
        {!isCollected && (
          <Button
            title={I18n.t("food_checkout_change_address")}
            onPress={() => onAddressChange(checkout, { track: true })}
            style={styles.button}
            textStyle={styles.buttonText}
          />
        )}
      </View>
      {!isCollected && (
        <FoodFarAwayTooltip
          selectedAddress={address}
          onAlertVisibilityChange={(isFar) => {
            // Set directly on the checkout object and not through `set`, so it is no part of the
            // state this component reads.
            checkout.isFarAwayVisible = isFar;
          }}
          onPress={() => onAddressChange(checkout)}
          arrowDirection="top"
          wrapperStyle={styles.farAway}
        />
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  farAway: { marginTop: 14, marginHorizontal: "$edgeSpacing" },
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: "$edgeSpacing" },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 15, fontWeight: "bold", color: "$foodChineseBlack" },
  details: { fontSize: 14, lineHeight: 20, color: "$foodSlateGray" },
  button: { minHeight: 44, justifyContent: "center" },
  buttonText: { fontSize: 14, fontWeight: "600", color: "$accentColor" },
});
