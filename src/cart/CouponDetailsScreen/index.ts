export { CouponDetailsScreen as default, type CouponDetailsScreenProps } from "./CouponDetailsScreen";
