export { type ProductList, ProductListModule } from "./ProductListModule";
