export { ShippingFeePDP, type ShippingFeePDPProps } from "./ShippingFeePDP";
