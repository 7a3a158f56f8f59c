export { GroceryPhoneNumber } from "./GroceryPhoneNumber";
