export { DailySubscriptionCartScreen as default } from "./DailySubscriptionCartScreen";
