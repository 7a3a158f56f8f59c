export { FoodDiscountCode, type FoodDiscountCodeProps } from "./FoodDiscountCode";
