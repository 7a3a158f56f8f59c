import { ApiClient } from "../api/ApiClient";
import type { AddressData } from "../marketplace/WhoamiData";

export interface AddressListResponse {
  data?: readonly AddressData[];
  /** The one that the current marketplace delivers to. */
  selected?: { id?: AddressData["id"] };
  giftEnabled?: boolean;
}

export const AddressService = {
  getAddresses: () => ApiClient.get<AddressListResponse>("/_svc/customer-v1/customer/addresses/v2"),
};
