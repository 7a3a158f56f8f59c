export { ShippingPreferencesFlags, type ShippingPreferencesFlagsProps } from "./ShippingPreferencesFlags";
