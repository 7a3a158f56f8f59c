export { GroceryAccountScreen as default } from "./GroceryAccountScreen";
