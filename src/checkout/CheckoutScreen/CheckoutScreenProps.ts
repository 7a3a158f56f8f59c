import type { AddressData } from "../../address/AddressData";
import type { ScreenProps } from "../../navigation/screens";

/** All absent but for a device that is traded in. */
export interface CheckoutScreenProps extends ScreenProps {
  offerCode?: string;
  tradeInOrderNumber?: string;
  /** What the device is, in words. */
  tradeInDeviceDetails?: string;
  /** Where it is fetched, and the new one brought. */
  selectedAddressId?: AddressData["id"];
}
