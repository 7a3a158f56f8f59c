import type { AddressData } from "../address/AddressData";
import { trackAddAddress } from "../address/trackAddAddress";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

/** For who has no address that a driver could come to. */
export function addPickupAddress(navigator: ScreenNavigator, onAdd: (address: AddressData) => void): void {
  trackAddAddress();
  const takeAdded = (addresses: readonly AddressData[], id: AddressData["id"]) => {
    const added = addresses.find((address) => address.id === id);
    if (added) onAdd(added);
  };
  void navigator.showModal({
    screen: "zarn.AddressMapScreen",
    passProps: {
      disableCollectionPoints: true,
      onCreateAddress: takeAdded,
      // Nothing goes on by itself there, and without it they would have to add the same address again.
      onCreateUnseen: takeAdded,
    },
  });
}
