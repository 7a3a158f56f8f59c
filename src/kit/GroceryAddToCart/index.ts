export { GroceryAddToCart, type GroceryAddToCartProps } from "./GroceryAddToCart";
