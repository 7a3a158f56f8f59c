export { ProductFlag, type ProductFlagProps } from "./ProductFlag";
