export {
  GroceryHelpCenterScreen as default,
  type GroceryHelpCenterScreenProps,
} from "./GroceryHelpCenterScreen";
