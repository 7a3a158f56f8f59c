export { VideoBannerModule, type VideoBannerModuleProps, type VideoRow } from "./VideoBannerModule";
