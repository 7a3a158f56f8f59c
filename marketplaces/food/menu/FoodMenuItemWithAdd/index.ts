export {
  FoodMenuItemWithAdd,
  type FoodMenuItemWithAddProps,
  type OnPressMenuItem,
} from "./FoodMenuItemWithAdd";
