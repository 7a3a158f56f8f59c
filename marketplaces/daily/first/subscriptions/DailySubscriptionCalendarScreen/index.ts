export { DailySubscriptionCalendarScreen as default } from "./DailySubscriptionCalendarScreen";
