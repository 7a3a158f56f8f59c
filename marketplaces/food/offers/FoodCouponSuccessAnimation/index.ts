export { FoodCouponSuccessAnimation } from "./FoodCouponSuccessAnimation";
