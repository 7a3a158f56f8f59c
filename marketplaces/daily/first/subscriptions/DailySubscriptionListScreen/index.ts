export {
  DailySubscriptionListScreen as default,
  type DailySubscriptionListScreenProps,
  type SubscriptionListHandle,
} from "./DailySubscriptionListScreen";
