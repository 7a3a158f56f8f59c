export { CouponField, type CouponFieldProps, useCouponEntry } from "./CouponField";
