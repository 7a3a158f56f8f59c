export { FoodAdcbCard } from "./FoodAdcbCard";
