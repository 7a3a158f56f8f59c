export { FoodOrderItem, type FoodOrderItemProps } from "./FoodOrderItem";
