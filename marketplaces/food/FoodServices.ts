/** What can be asked of the food API. */
export { FoodAdmon } from "./FoodAdmon";
export { FoodCheckoutService } from "./FoodCheckoutService";
export { FoodFavoritesService } from "./FoodFavoritesService";
export { FoodHelpService } from "./FoodHelpService";
export { FoodInZarnService } from "./FoodInZarnService";
export { FoodOrderService } from "./FoodOrderService";
export { FoodOrderTrackingService } from "./FoodOrderTrackingService";
export { FoodSearchSuggestionsService } from "./FoodSearchSuggestionsService";
export { FoodService } from "./FoodService";
export { FoodVIPService } from "./FoodVIPService";
