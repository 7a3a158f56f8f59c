/*
 * Stacks the address, the shipping flags, the shipping preferences and the gift messages of a
 * placed order. It passes on what the confirmation screen received and decides just one thing
 * itself, whether shadows are shown, by asking Marketplace.isZarn.
 */
import { View } from "react-native";
import { ShippingAddress } from "../../address/ShippingAddress";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import { GiftMessages } from "../GiftMessages";
import { ShippingFlags } from "../ShippingFlags";
import { ShippingPreferencesFlags } from "../ShippingPreferencesFlags";
import type { OrderConfirmationScreenProps } from "./OrderConfirmationScreen";
import { styles } from "./styles";

/** Where the order goes, and how. */
export function DeliveryBlock(props: OrderConfirmationScreenProps) {
  const { navigator, shippingAddress, isPhoneVerified, shippingFlags, shippingPreferences } = props;
  const showShadow = Marketplace.isZarn();
  // The address gets isPhoneVerified added in a copy, which leaves the prop untouched. The check
  // in front keeps a missing address missing, where a bare spread would turn it into an object.
  return (
    <View style={[styles.section, styles.delivery]}>
      <ShippingAddress
        title={I18n.t("shipping_details")}
        shippingAddress={shippingAddress && { ...shippingAddress, isPhoneVerified }}
        showShadow={showShadow}
        style={styles.inset}
      />
      <ShippingFlags shippingFlags={shippingFlags} style={styles.inset} />
      <ShippingPreferencesFlags
        preferences={shippingPreferences}
        showShadow={showShadow}
        style={styles.inset}
      />
      <GiftMessages giftMessages={props.giftMessages} navigator={navigator} showShadow={showShadow} />
    </View>
  );
}
