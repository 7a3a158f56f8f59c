export {
  FoodMenuCategoriesTabsScreen as default,
  type FoodMenuCategoriesTabsScreenProps,
} from "./FoodMenuCategoriesTabsScreen";
