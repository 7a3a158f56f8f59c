export { BannerModule, type BannerModuleProps } from "./BannerModule";
export { useBannerImpressions } from "./useBannerImpressions";
