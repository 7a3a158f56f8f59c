export { DailySubscriptionItem } from "./DailySubscriptionItem";
