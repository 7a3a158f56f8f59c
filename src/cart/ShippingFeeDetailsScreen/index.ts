export {
  ShippingFeeDetailsScreen as default,
  type ShippingFeeDetailsScreenProps,
} from "./ShippingFeeDetailsScreen";
