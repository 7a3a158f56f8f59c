export { ProductCarouselDailyModule } from "./ProductCarouselDailyModule";
