export type { FoodOutletDirectionsScreenProps } from "./FoodOutletDirectionsScreen";
export { FoodOutletDirectionsScreen as default } from "./FoodOutletDirectionsScreen";
