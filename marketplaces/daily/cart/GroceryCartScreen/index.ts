export { GroceryCartScreen as default } from "./GroceryCartScreen";
