export { type BannerBand, BannerCarouselModule } from "./BannerCarouselModule";
