export { DailySchedule } from "./DailySchedule";
