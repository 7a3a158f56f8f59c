export { FoodTimeLeft, type FoodTimeLeftProps } from "./FoodTimeLeft";
