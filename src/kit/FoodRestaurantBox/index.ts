export { DeliveryBadge, type DeliveryBadgeProps } from "./DeliveryBadge";
export type { FoodOutlet } from "./FoodOutlet";
export { FoodRestaurantBox, type FoodRestaurantBoxProps } from "./FoodRestaurantBox";
export { isOutletOpen } from "./isOutletOpen";
export { openRestaurant, restaurantPage } from "./openRestaurant";
