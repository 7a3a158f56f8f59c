import { names } from "./names";

/** How the customer wants a parcel to come, by the server's codes. */
export const ShippingPreferencesCodes = names(
  "INSTANT",
  "SAME_DAY_DELIVERY",
  "NEXT_DAY_DELIVERY",
  "TWO_DAY_DELIVERY",
  "CONTACTLESS_DELIVERY",
  "SHIPMENT_CONSOLIDATION",
);
