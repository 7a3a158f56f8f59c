export {
  DailyVideoBannerScreen as default,
  type DailyVideoBannerScreenProps,
} from "./DailyVideoBannerScreen";
