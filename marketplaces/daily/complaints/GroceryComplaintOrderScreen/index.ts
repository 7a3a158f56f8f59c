export {
  GroceryComplaintOrderScreen as default,
  type GroceryComplaintOrderScreenProps,
} from "./GroceryComplaintOrderScreen";
