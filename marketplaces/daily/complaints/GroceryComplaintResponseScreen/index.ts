export {
  GroceryComplaintResponseScreen as default,
  type GroceryComplaintResponseScreenProps,
} from "./GroceryComplaintResponseScreen";
