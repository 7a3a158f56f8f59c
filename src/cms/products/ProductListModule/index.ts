export { ProductListModule } from "./ProductListModule";
