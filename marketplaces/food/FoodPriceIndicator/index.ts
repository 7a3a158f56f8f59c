export { FoodPriceIndicator, type FoodPriceIndicatorProps } from "./FoodPriceIndicator";
