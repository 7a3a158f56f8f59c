export { ProductCarouselModule, type ProductCarouselModuleProps } from "./ProductCarouselModule";
