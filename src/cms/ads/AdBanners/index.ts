export { AdBannerModule, AdBannerSlider } from "./AdBanners";
