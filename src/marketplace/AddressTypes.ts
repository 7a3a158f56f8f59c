import config from "../api/altConfig";

/** An address of any other type is a place on the map as well. Forms know these as the `TYPE_…` of `FormUtils`. */
export const AddressTypes = Object.freeze({
  LATLNG: config.mapAddressType,
  COLLECTION: "collection",
  GIFT: "gift",
});
