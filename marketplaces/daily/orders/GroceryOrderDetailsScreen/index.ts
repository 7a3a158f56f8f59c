export {
  GroceryOrderDetailsScreen as default,
  type GroceryOrderDetailsScreenProps,
} from "./GroceryOrderDetailsScreen";
