export {
  GroceryHelpDetailScreen as default,
  type GroceryHelpDetailScreenProps,
} from "./GroceryHelpDetailScreen";
