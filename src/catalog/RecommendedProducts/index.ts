export { RecommendedProducts } from "./RecommendedProducts";
