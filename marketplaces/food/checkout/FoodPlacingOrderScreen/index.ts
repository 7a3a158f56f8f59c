export type { FoodPlacingOrderScreenProps } from "./FoodPlacingOrderScreen";
export { FoodPlacingOrderScreen as default } from "./FoodPlacingOrderScreen";
