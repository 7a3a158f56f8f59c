export {
  GroceryCouponDetailsScreen as default,
  type GroceryCouponDetailsScreenProps,
} from "./GroceryCouponDetailsScreen";
