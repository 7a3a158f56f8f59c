export {
  DailySubscriptionSettingsScreen as default,
  type DailySubscriptionSettingsScreenProps,
} from "./DailySubscriptionSettingsScreen";
