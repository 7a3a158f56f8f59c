export { CouponBooklet, type CouponBookletProps } from "./CouponBooklet";
