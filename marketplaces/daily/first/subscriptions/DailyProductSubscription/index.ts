export { DailyProductSubscription } from "./DailyProductSubscription";
