export {
  DailyOrderDetailsScreen as default,
  type DailyOrderDetailsScreenProps,
} from "./DailyOrderDetailsScreen";
