/** What the food screens share. */
export { FoodAnalytics } from "./FoodAnalytics";
export { FoodBaseUrl } from "./FoodBaseUrl";
export { FoodCartWarningMessageUtil } from "./FoodCartWarningMessageUtil";
export { FoodDateUtil } from "./FoodDateUtil";
export { FoodHomeOverlaysQueue } from "./FoodHomeOverlaysQueue";
export { FoodZendeskChat } from "./FoodZendeskChat";
export { FoodHeightsUtil } from "./menu/FoodHeightsUtil";
export { FoodRestaurantMenuUtil } from "./menu/FoodRestaurantMenuUtil";
export { FoodVIPCartOverlayUtil } from "./vip/FoodVIPCartOverlayUtil";
