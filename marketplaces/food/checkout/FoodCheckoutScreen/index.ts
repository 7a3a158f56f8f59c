export type { FoodCheckoutScreenProps } from "./FoodCheckoutScreen";
export { FoodCheckoutScreen as default } from "./FoodCheckoutScreen";
