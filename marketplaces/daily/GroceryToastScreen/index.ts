export { GroceryToastScreen as default, type GroceryToastScreenProps } from "./GroceryToastScreen";
