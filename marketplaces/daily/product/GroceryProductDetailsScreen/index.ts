export { GroceryProductDetails as default, type GroceryProductDetailsProps } from "./GroceryProductDetails";
