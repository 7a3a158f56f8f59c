export { CouponCardV2, type CouponCardV2Props } from "./CouponCardV2";
