import type { AddressData } from "../AddressData";

/** What the server warns of before an order goes to the address. */
export interface DeliveryWarning {
  title?: string;
  message?: string;
  /** Addresses of pictures. */
  icons?: readonly string[];
}

/** An address that is only to be read, perhaps with its texts ready. */
export interface ShownAddress extends AddressData {
  address?: string;
  name?: string;
  deliveryWarning?: DeliveryWarning | null;
}
