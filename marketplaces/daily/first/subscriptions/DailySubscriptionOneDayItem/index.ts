export { DailySubscriptionOneDayItem } from "./DailySubscriptionOneDayItem";
