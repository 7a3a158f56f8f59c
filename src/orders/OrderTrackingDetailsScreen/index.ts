export {
  OrderTrackingDetailsScreen as default,
  type OrderTrackingDetailsScreenProps,
} from "./OrderTrackingDetailsScreen";
