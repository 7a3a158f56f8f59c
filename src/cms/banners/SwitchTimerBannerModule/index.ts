export {
  SwitchTimerBannerModule,
  type SwitchTimerBannerModuleProps,
  type SwitchTimerRow,
} from "./SwitchTimerBannerModule";
