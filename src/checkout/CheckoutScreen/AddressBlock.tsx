/*
 * Shows the delivery address of the checkout and the ways to change it: the edit action, the
 * delivery warning and a map of pickup points. The address shown is put together from the
 * preview's answer and the customer's selection. A choice made on the map returns through
 * `selectAddress`.
 */
import { View } from "react-native";
import { ShippingAddress } from "../../address/ShippingAddress";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Marketplace } from "../../marketplace/Marketplace";
import { closeModals } from "../../navigation/closeModals";
import { styles } from "../styles";
import type { CheckoutScreenProps } from "./CheckoutScreenProps";
import { useNearbyPoints } from "./useNearbyPoints";
import type { OrderPreview } from "./useOrderPreview";

interface Props extends CheckoutScreenProps {
  preview: OrderPreview;
  onChangeAddress: () => void;
}

/** Where the order goes, with what may get in its way, and where it could be collected instead. */
export function AddressBlock({ navigator, tradeInOrderNumber, preview, onChangeAddress }: Props) {
  const { checkout, selectedAddress, selectAddress } = preview;
  const { shippingAddress, deliveryWarning } = checkout;
  const { collectionPointCode, collectionType } = selectedAddress;
  // A trade-in gets another title and no edit action.
  const isTradeIn = Boolean(tradeInOrderNumber);
  // A hook, so it runs in each render, even where the marketplace check below hides the button.
  const points = useNearbyPoints(selectedAddress, isTradeIn);

  const showWarning = () =>
    void navigator.showOverlay({
      screen: "zarn.CheckoutDeliveryWarningScreen",
      passProps: { deliveryWarning },
    });
  const showSelectPickupLocation = () =>
    void navigator.showModal({
      screen: "zarn.AddressMapScreen",
      passProps: {
        isCollectionPointSelection: true,
        trackingParams: { pn: "locker_page" },
        // The id is the second argument here, while a collection point below brings it in its
        // object. In both cases the modals are closed first and the address is selected
        // afterwards.
        onCreateAddress: (_, id) => void closeModals().then(() => selectAddress(id)),
        onSelectCollectionPointAddress: ({ id }) => void closeModals().then(() => selectAddress(id)),
      },
    });
  // The collection fields and the warning are spread last, so they win over fields of the same
  // name in the address. Without an address nothing is merged, and the missing value is passed on
  // as it is. The pickup button needs both the right marketplace and at least one point.
  return (
    <View style={styles.card}>
      <ShippingAddress
        title={I18n.t(isTradeIn ? "trade_in_checkout_address" : "ship_to")}
        shippingAddress={
          shippingAddress && { ...shippingAddress, collectionPointCode, collectionType, deliveryWarning }
        }
        onEditAddress={isTradeIn ? undefined : onChangeAddress}
        onDeliveryWarningPress={showWarning}
      />
      {Marketplace.isZarn() && points.length > 0 ? (
        <Button
          title={I18n.t("select_nearby_pickup_location")}
          onPress={showSelectPickupLocation}
          textStyle={styles.link}
        />
      ) : null}
    </View>
  );
}
