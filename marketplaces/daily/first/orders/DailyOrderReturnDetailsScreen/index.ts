export {
  DailyOrderReturnDetailsScreen as default,
  type DailyOrderReturnDetailsScreenProps,
} from "./DailyOrderReturnDetailsScreen";
