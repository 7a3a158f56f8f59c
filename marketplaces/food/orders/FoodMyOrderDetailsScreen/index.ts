export {
  FoodMyOrderDetailsScreen as default,
  type FoodMyOrderDetailsScreenProps,
} from "./FoodMyOrderDetailsScreen";
