export { CouponCardV3, type CouponCardV3Props } from "./CouponCardV3";
