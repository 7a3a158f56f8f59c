export { DailySubscription } from "./DailySubscription";
