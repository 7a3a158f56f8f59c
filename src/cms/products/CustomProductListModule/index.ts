export { CustomProductListModule, type HeroProduct } from "./CustomProductListModule";
