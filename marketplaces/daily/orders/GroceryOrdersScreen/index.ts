export { GroceryOrdersScreen as default } from "./GroceryOrdersScreen";
