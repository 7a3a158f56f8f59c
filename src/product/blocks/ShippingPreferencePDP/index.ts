export { ShippingPreferencePDP, type ShippingPreferencePDPProps } from "./ShippingPreferencePDP";
