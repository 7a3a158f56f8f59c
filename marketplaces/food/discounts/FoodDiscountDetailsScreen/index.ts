export {
  FoodDiscountDetailsScreen as default,
  type FoodDiscountDetailsScreenProps,
} from "./FoodDiscountDetailsScreen";
