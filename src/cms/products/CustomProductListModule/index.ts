export { CustomProductListModule, type HeroProduct, type HeroProductList } from "./CustomProductListModule";
