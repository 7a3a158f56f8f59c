export { TimerBannerModule, type TimerBannerModuleProps, type TimerRow } from "./TimerBannerModule";
