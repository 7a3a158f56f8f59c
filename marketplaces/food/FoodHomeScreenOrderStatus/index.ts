export { FoodHomeScreenOrderStatus } from "./FoodHomeScreenOrderStatus";
