export { VideoBannerModule, type VideoBannerModuleProps } from "./VideoBannerModule";
