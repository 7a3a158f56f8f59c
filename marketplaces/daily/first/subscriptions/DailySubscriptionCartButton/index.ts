export { DailySubscriptionCartButton } from "./DailySubscriptionCartButton";
