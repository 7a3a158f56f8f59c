export {
  DailySubscriptionSavingsScreen as default,
  type DailySubscriptionSavingsScreenProps,
} from "./DailySubscriptionSavingsScreen";
