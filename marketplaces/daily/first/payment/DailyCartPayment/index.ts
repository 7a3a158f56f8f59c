export { DailyCartPayment } from "./DailyCartPayment";
