export {
  SwitchTimerBannerModule,
  type SwitchTimerBannerModuleProps,
  type SwitchTimerRow,
  type TimedBanner,
} from "./SwitchTimerBannerModule";
