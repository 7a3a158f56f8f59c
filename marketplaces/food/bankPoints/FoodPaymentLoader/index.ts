export { FoodPaymentLoader } from "./FoodPaymentLoader";
