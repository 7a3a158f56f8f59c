export { FoodMyOrdersScreen as default } from "./FoodMyOrdersScreen";
