export { DailyFreeShippingTracker } from "./DailyFreeShippingTracker";
