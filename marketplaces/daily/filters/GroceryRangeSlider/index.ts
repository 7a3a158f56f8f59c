export { GroceryRangeSlider } from "./GroceryRangeSlider";
