export {
  ShippingFeePDPInfoScreen,
  ShippingFeePDPInfoScreen as default,
  type ShippingFeePDPInfoScreenProps,
} from "./ShippingFeePDPInfoScreen";
