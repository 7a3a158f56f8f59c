export { GroceryProfileScreen as default } from "./GroceryProfileScreen";
