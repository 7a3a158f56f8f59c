export {
  ProductCarouselModule,
  type ProductCarouselModuleProps,
  type ProductRow,
} from "./ProductCarouselModule";
