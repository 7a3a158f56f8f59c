export type { FoodOrderItemCustomizeScreenProps } from "./FoodOrderItemCustomizeScreen";
export { FoodOrderItemCustomizeScreen as default } from "./FoodOrderItemCustomizeScreen";
