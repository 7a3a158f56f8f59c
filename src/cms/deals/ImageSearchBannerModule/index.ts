export { ImageSearchBannerModule } from "./ImageSearchBannerModule";
