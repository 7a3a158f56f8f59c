export type { FoodAvailableOffersScreenProps } from "./FoodAvailableOffersScreen";
export { FoodAvailableOffersScreen as default } from "./FoodAvailableOffersScreen";
