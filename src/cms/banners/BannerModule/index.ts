export { BannerModule, type BannerModuleProps } from "./BannerModule";
