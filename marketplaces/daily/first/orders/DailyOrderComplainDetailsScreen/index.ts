export {
  DailyOrderComplainDetailsScreen as default,
  type DailyOrderComplainDetailsScreenProps,
} from "./DailyOrderComplainDetailsScreen";
