export {
  GroceryZarnOneItemPromotionScreen as default,
  type GroceryZarnOneItemPromotionScreenProps,
} from "./GroceryZarnOneItemPromotionScreen";
