export { ProductDetails, productDetailsOf } from "./ProductDetails";
export type { ProductPage } from "./page";
export type { LastChosen } from "./useChoice";
export type { ProductPageState } from "./useProductPage";
export { type Surroundings, shownRows, useSharedRows } from "./useSharedRows";
