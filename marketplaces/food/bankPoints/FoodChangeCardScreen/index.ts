export type { FoodChangeCardScreenProps } from "./FoodChangeCardScreen";
export { FoodChangeCardScreen as default } from "./FoodChangeCardScreen";
