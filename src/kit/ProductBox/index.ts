export type { CatalogHit } from "./CatalogHit";
export type { ParentContext } from "./ParentContext";
export { ProductBox } from "./ProductBox";
export { ProductBoxHelper } from "./ProductBoxHelper";
export type { ProductBoxProps } from "./ProductBoxProps";
export { ProductBoxVertical } from "./ProductBoxVertical";
