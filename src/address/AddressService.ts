import { ApiClient } from "../api/ApiClient";
import type { AddressData } from "../marketplace/WhoamiData";

export interface AddressListResponse {
  data?: readonly AddressData[];
  /** The one that the current marketplace delivers to. */
  selected?: { id?: AddressData["id"] };
  giftEnabled?: boolean;
}

/** A locker or a shop that keeps orders. Positions are in the server's scale. */
export interface CollectionPointData {
  collectionPointCode: string;
  collectionType: string;
  lat: number;
  lng: number;
  area?: string;
}

export const AddressService = {
  /** The query begins with its question mark. */
  getCollectionPoints: (query = "") =>
    ApiClient.get<{ allCollectionPoints?: readonly CollectionPointData[] }>(
      `/_svc/geo-v1/collection-point${query}`,
    ),
  getAddresses: () => ApiClient.get<AddressListResponse>("/_svc/customer-v1/customer/addresses/v2"),
};
