import type { AxiosRequestConfig } from "axios";
import type { GroceryResolutionResponse } from "../../marketplaces/daily/GroceryCartData";
import { ApiClient } from "../api/ApiClient";
import { Marketplace } from "../marketplace/Marketplace";
import type { AddressData } from "./AddressData";

type Id = AddressData["id"];

/** In the server's scale. */
export interface ServerPosition {
  lat: number;
  lng: number;
}

export interface AddressListResponse {
  data?: readonly AddressData[] | null;
  /** The one that the current marketplace delivers to. */
  selected?: { id?: Id } | null;
  giftEnabled?: boolean;
  /** The new address, in the answer to its creation. */
  idCreated?: Id;
}

/** What the address form sends. */
export type AddressRequest = AddressData & { id_city?: string | number };

/** A locker or a shop that keeps orders. Positions are in the server's scale. */
export interface CollectionPointData extends ServerPosition {
  collectionPointCode: string;
  collectionType: string;
  area?: string;
  city?: { name?: string };
  /** When it is open, as it is shown. */
  hours?: string;
  distance_in_km?: number;
  thumbnail?: string;
}

export interface CollectionPointsResponse {
  allCollectionPoints?: readonly CollectionPointData[] | null;
  /** How near, in kilometres, a point must be for the customer's saved ones to come first. */
  thresholdUserToCpDistance?: number;
  /** How many points to show. */
  thresholdCpCount?: number;
  /** The points near a delivery address, for the checkout. */
  rows?: readonly CollectionPointData[] | null;
}

export interface LocationAreaData extends ServerPosition {
  area?: string;
  city?: { id?: string | number; name?: string };
}

/** An address as an order refers to it. */
export interface AddressVersionData {
  street_address?: string;
  area?: string;
  city_name?: string;
  country_name?: string;
  first_name?: string;
  last_name?: string;
  address_label?: string;
}

/** The grocery cart may have to change with the address. */
export type GroceryAddressResponse = AddressListResponse & GroceryResolutionResponse;

export interface GroceryAddressRequest {
  /** An `addressKey`, or the empty text. */
  selected_address: string;
  /** The customer's answer to a change of the cart. */
  resolutionAction?: unknown;
}

interface AddressQuery {
  headers?: Record<string, string>;
  params?: Record<string, unknown>;
}

const book = "/_svc/customer-v1/customer/addresses";

export const AddressService = {
  getAreaFromLocation: (position: ServerPosition) =>
    ApiClient.post<LocationAreaData>(
      Marketplace.isGrocery()
        ? "/_svc/order/serviceability/get"
        : "/_svc/customer-v1/customer/public-area-serviceable",
      position,
    ),
  postAreaForLocation: (position: ServerPosition) =>
    ApiClient.post("/_svc/customer-v1/customer/location", position),

  getAddresses: (query?: AddressQuery) => ApiClient.get<AddressListResponse>(`${book}/v2`, query),
  createAddress: (address: AddressRequest) => ApiClient.post<AddressListResponse>(book, address),
  updateAddress: (id: Id, address: AddressRequest) =>
    ApiClient.put<AddressListResponse>(`${book}/${id}`, address),
  deleteAddress: (id: Id) => ApiClient.delete<AddressListResponse>(`${book}/${id}`),
  /** The empty text selects none. */
  setDefaultAddress: (id: Id) =>
    ApiClient.post<AddressListResponse>(`${book}/v2`, { selected_address: id ?? "" }),
  setGroceryDefaultAddress: (request: GroceryAddressRequest, options?: AxiosRequestConfig) =>
    ApiClient.post<GroceryAddressResponse>("/_svc/order/cart/address/set", request, options),

  getUserAddress: (code: string, version: string | number) =>
    ApiClient.get<{ data?: readonly AddressVersionData[] }>(`${book}/${code}/${version}`),
  getUserAddressByKey: (key: string) =>
    ApiClient.get<{ data?: AddressVersionData }>(`/_svc/customer-v1/customer/address-by-key/${key}`),

  /** The query begins with its question mark. */
  getCollectionPoints: (query = "") =>
    ApiClient.get<CollectionPointsResponse>(`/_svc/geo-v1/collection-point${query}`),
  /** Of a Saudi short address: four letters and four digits. */
  getNationalAddress: (shortAddress: string) =>
    ApiClient.post<ServerPosition>("/_svc/geo-v1/ksa-na/geo_code_by_short_address", { shortAddress }),
};
