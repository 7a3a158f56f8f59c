export { EasyBannerScrollerModule } from "./EasyBannerScrollerModule";
