export { HTCouponTextInput } from "./HTCouponTextInput";
export { HTCouponWidget } from "./HTCouponWidget";
