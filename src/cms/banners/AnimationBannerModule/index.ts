export { AnimationBannerModule, type AnimationBannerModuleProps } from "./AnimationBannerModule";
