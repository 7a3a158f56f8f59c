export { DailyOrderStatusPill } from "./DailyOrderStatusPill";
