export { ShippingMethod, type ShippingMethodProps } from "./ShippingMethod";
