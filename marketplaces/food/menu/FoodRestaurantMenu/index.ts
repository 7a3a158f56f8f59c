export {
  FoodRestaurantMenu,
  type FoodRestaurantMenuHandle,
  type FoodRestaurantMenuProps,
} from "./FoodRestaurantMenu";
