export { CouponCode } from "./CouponCode";
