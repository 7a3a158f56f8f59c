export { ShippingFlags, type ShippingFlagsProps } from "./ShippingFlags";
