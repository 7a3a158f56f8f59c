export {
  DailyComplainItemsLimitationScreen as default,
  type DailyComplainItemsLimitationScreenProps,
} from "./DailyComplainItemsLimitationScreen";
