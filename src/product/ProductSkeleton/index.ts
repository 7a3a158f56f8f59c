export { isProductPath, ProductSkeleton } from "./ProductSkeleton";
