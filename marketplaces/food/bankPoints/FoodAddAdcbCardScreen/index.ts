export type { FoodAddAdcbCardScreenProps } from "./FoodAddAdcbCardScreen";
export { FoodAddAdcbCardScreen as default } from "./FoodAddAdcbCardScreen";
