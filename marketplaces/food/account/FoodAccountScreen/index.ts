export { FoodAccountScreen, FoodAccountScreen as default } from "./FoodAccountScreen";
