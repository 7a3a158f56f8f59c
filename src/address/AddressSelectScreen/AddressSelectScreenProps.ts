import type { ScreenProps } from "../../navigation/screens";
import type { AddressData } from "../AddressData";

export interface AddressSelectScreenProps extends ScreenProps {
  preSelectedAddressId?: AddressData["id"];
  /** The current marketplace delivers there from now on. */
  isGlobalAddressChange?: boolean;
  /** Otherwise gets the choice and the address book, and closes what it needs to. */
  onConfirmAddress?: (id: AddressData["id"], addresses: readonly AddressData[]) => void;
  /** After a phone was verified the address book is loaded before the choice is handed over. */
  returnLatestAddressesOnVerify?: boolean;
  /** An old device is fetched there; not every city and no locker will do. */
  isTradeInAddress?: boolean;
  tradeInSupportedCities?: readonly (string | number)[];
  /** One of `AddressTabType`. */
  initialActiveAddressTab?: number;
  trackingParams?: { plx?: string };
}
