export { type FilterValue, GroceryFilterGeneric } from "./GroceryFilterGeneric";
