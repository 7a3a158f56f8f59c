export { FoodAdcbOtp } from "./FoodAdcbOtp";
