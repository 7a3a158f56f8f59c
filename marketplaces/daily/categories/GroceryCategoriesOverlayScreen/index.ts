export {
  GroceryCategoriesOverlayScreen as default,
  type GroceryCategoriesOverlayScreenProps,
} from "./GroceryCategoriesOverlayScreen";
