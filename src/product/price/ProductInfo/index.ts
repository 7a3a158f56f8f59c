export { ProductInfo } from "./ProductInfo";
