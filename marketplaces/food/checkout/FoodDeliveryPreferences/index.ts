export { FoodDeliveryPreferences } from "./FoodDeliveryPreferences";
