export {
  GroceryComplaintDetailsScreen as default,
  type GroceryComplaintDetailsScreenProps,
} from "./GroceryComplaintDetailsScreen";
