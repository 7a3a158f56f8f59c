/** A delivery address, a gift address or a saved collection point. Positions are in the server's scale. */
export interface AddressData {
  id?: string | number;
  addressCode?: string;
  addressKey?: string;
  /** Beside the code, where an order speaks of the address as it was. */
  addressVersion?: string | number;
  /** One of `AddressTypes`. */
  type?: string;
  /** "HOME", "WORK" or the customer's own word. */
  label?: string;
  firstName?: string;
  lastName?: string;
  phone?: string;
  isPhoneVerified?: boolean;
  requiresPhoneVerification?: boolean;
  /** The code of the phone that is verified for this address. */
  uphoneCode?: string;
  streetAddress?: string;
  area?: string;
  /** What groceries' servers say for the area. */
  selectedAddressArea?: string;
  city?: { id?: string | number; name?: string };
  country?: { name?: string };
  lat?: number;
  lng?: number;
  /** The address of a small picture of the place on the map. */
  thumbnail?: string;
  collectionPointCode?: string | null;
  /** One of `CollectionPointTypes`. */
  collectionType?: string;
  recipientName?: string;
  recipientPhone?: string;
  /** The current marketplace delivers here. */
  defaultShipping?: boolean;
}

/** A map pin. Coordinates are degrees times `MapUtil.LOCATION_FACTOR`. */
export type SelectedPin = Pick<AddressData, "lat" | "lng" | "area" | "city">;
