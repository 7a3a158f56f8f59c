/*
 * Shows where a tracked order goes and, if the customer collects it, up to two buttons: details of
 * the pick-up point and the way there. What the buttons for location and change do is given by the
 * caller, while the pick-up details are opened here from the address itself.
 */
import { View } from "react-native";
import { CollectionPointTypes } from "../../address/CollectionPointTypes";
import { OrderAddress } from "../../address/OrderAddress";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FormUtils } from "../../kit/FormUtils";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { OrderTrackingData, TrackingAction } from "../OrderData";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  /**
   * Without an address the whole section is left out.
   */
  address: OrderTrackingData["shippingAddress"];
  /** Leads to the place on a map. */
  location?: TrackingAction & { press: () => void };
  /**
   * Passed on in Zarn's marketplace and dropped elsewhere, so there the address is shown without a
   * way to edit it.
   */
  change?: { text?: string; press: () => void };
  onVerify: (message: string) => void;
}

/** Where the order goes. A place where it is fetched says when that is open, and how to get there. */
export function AddressSection({ navigator, address, location, change, onVerify }: Props) {
  if (!address) return null;
  const { type, collectionType, collectionPoint } = address;
  // The buttons below depend on this, so a home delivery shows none even if the order carries a
  // location.
  const isCollected = type === FormUtils.TYPE_COLLECTION;
  // Pick-up details need a point of the right type and something to tell, either hours or a phone
  // number. A locker with hours "9 to 5" gets no button, and neither does a pick-up point with an
  // empty record.
  const hasDetails =
    collectionType === CollectionPointTypes.PICKUP_POINT &&
    (collectionPoint?.hours || collectionPoint?.phoneNumber);
  const showPickupDetails = () => {
    // hasDetails already implies a point, but the type checker can't carry that into this
    // function.
    if (!collectionPoint) return;
    void navigator.showOverlay({
      screen: "zarn.OrderPickupDetailsOverlayScreen",
      passProps: { pickupDetails: collectionPoint },
    });
  };
  // A location needs a label and either a target or a refusal. The refusal counts because pressing
  // the button is how the customer gets to read it; a label alone, with nothing behind it, gives
  // no button. The titles serve as keys below, so they have to differ.
  const buttons = [
    ...(hasDetails ? [{ title: I18n.t("pickup_details"), press: showPickupDetails }] : []),
    ...(location?.text && (location.data || location.errorMessage)
      ? [{ title: location.text, press: location.press }]
      : []),
  ];
  return (
    <View style={styles.block}>
      <OrderAddress
        navigator={navigator}
        title={I18n.t("delivery_address")}
        shippingAddress={address}
        onEditAddress={Marketplace.isZarn() ? change?.press : undefined}
        editAddressTitle={change?.text}
        onVerifyPhone={onVerify}
      />
      {isCollected && buttons.length > 0 ? (
        <View style={styles.buttons}>
          {buttons.map(({ title, press }) => (
            <Button key={title} title={title} onPress={press} style={styles.button} textStyle={styles.link} />
          ))}
        </View>
      ) : null}
    </View>
  );
}
