export {
  FoodRestaurantDetailsScreen as default,
  type FoodRestaurantDetailsScreenProps,
} from "./FoodRestaurantDetailsScreen";
