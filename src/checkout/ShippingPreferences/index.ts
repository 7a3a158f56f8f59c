export { ShippingPreferences, type ShippingPreferencesProps } from "./ShippingPreferences";
