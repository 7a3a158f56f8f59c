export { FoodOrderTrackingStatus } from "./FoodOrderTrackingStatus";
