export { type EasyBannerScroller, EasyBannerScrollerModule } from "./EasyBannerScrollerModule";
