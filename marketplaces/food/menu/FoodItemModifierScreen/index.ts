export {
  FoodItemModifierScreen as default,
  type FoodItemModifierScreenProps,
} from "./FoodItemModifierScreen";
