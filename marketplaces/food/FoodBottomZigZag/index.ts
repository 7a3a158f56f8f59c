export { FoodBottomZigZag } from "./FoodBottomZigZag";
