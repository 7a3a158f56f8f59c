export { RecentlyViewedCarouselModule } from "./RecentlyViewedCarouselModule";
