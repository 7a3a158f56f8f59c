export { GroceryPLPNavPills } from "./GroceryPLPNavPills";
