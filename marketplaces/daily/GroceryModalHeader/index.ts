export { GroceryModalHeader } from "./GroceryModalHeader";
