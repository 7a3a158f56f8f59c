export { GroceryGlobalInfo } from "./GroceryGlobalInfo";
