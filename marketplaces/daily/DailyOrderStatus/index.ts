export { DailyOrderStatus } from "./DailyOrderStatus";
