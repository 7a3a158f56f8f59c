export { BannerCarouselModule } from "./BannerCarouselModule";
