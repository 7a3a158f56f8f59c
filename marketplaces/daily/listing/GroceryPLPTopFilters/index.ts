export { GroceryPLPTopFilters } from "./GroceryPLPTopFilters";
