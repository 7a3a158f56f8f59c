export { DailyProcessingOrder } from "./DailyProcessingOrder";
