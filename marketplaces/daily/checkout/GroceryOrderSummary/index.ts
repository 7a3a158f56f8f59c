export { GroceryOrderSummary } from "./GroceryOrderSummary";
