import { names } from "./names";

/** Codes of the checkout's preferences that look unlike the others. */
export const ShippingPreferencesCode = names("DD");
