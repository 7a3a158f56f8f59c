export {
  FoodRestaurantSearchScreen as default,
  type FoodRestaurantSearchScreenProps,
} from "./FoodRestaurantSearchScreen";
