export { DailyCouponScreen as default, type DailyCouponScreenProps } from "./DailyCouponScreen";
