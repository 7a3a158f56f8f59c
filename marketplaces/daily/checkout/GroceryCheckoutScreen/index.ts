export { GroceryCheckoutScreen as default } from "./GroceryCheckoutScreen";
