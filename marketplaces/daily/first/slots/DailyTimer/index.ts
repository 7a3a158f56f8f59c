export { DailyTimer } from "./DailyTimer";
