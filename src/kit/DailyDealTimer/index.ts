export { DailyDealTimer } from "./DailyDealTimer";
