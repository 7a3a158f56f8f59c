export { AddToCartQuantity } from "./AddToCartQuantity";
