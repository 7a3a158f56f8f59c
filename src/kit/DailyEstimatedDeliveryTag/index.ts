export { DailyEstimatedDeliveryTag } from "./DailyEstimatedDeliveryTag";
