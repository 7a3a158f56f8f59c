export { ProductBoxAddToCart } from "./ProductBoxAddToCart";
export type { ProductBoxAddToCartProps } from "./ProductBoxAddToCartProps";
