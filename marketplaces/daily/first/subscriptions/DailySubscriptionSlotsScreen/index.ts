export {
  DailySubscriptionSlotsScreen as default,
  type DailySubscriptionSlotsScreenProps,
} from "./DailySubscriptionSlotsScreen";
