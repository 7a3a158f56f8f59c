export { DailyProductDetails } from "./DailyProductDetails";
