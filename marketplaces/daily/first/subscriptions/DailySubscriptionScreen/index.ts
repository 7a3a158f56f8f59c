export {
  DailySubscriptionScreen as default,
  type DailySubscriptionScreenProps,
} from "./DailySubscriptionScreen";
