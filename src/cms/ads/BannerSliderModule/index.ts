export { BannerSliderModule } from "./BannerSliderModule";
