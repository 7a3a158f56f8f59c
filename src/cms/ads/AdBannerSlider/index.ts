export { AdBannerSlider } from "./AdBannerSlider";
