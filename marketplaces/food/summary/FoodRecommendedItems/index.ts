export { FoodRecommendedItems } from "./FoodRecommendedItems";
