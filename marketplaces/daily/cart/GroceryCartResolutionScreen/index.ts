export {
  GroceryCartResolutionScreen as default,
  type GroceryCartResolutionScreenProps,
} from "./GroceryCartResolutionScreen";
