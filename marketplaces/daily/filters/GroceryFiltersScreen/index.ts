export { GroceryFiltersScreen as default, type GroceryFiltersScreenProps } from "./GroceryFiltersScreen";
