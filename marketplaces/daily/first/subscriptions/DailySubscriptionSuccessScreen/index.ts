export {
  DailySubscriptionSuccessScreen as default,
  type DailySubscriptionSuccessScreenProps,
} from "./DailySubscriptionSuccessScreen";
