export { FoodHorizontalSelector, type FoodHorizontalSelectorProps } from "./FoodHorizontalSelector";
