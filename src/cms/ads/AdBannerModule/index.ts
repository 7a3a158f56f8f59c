export { AdBannerModule } from "./AdBannerModule";
