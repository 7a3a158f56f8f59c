export { DailySubscriptionDiscount } from "./DailySubscriptionDiscount";
