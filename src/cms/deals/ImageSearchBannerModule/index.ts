export { type ImageSearchBanner, ImageSearchBannerModule } from "./ImageSearchBannerModule";
