export { GroceryComplaintsScreen as default } from "./GroceryComplaintsScreen";
