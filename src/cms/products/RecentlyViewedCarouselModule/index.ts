export { type RecentlyViewed, RecentlyViewedCarouselModule } from "./RecentlyViewedCarouselModule";
