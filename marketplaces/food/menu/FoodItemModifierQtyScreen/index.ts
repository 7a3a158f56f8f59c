export {
  FoodItemModifierQtyScreen as default,
  type FoodItemModifierQtyScreenProps,
} from "./FoodItemModifierQtyScreen";
