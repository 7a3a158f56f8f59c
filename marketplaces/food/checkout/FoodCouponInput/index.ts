export { FoodCouponInput } from "./FoodCouponInput";
