export { GroceryFilterCategory } from "./GroceryFilterCategory";
