export { RaffleCoupon, type RaffleCouponProps } from "./RaffleCoupon";
