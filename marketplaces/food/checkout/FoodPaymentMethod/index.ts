export { FoodPaymentMethod } from "./FoodPaymentMethod";
