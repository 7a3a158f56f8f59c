export { FoodItemStatusView } from "./FoodItemStatusView";
