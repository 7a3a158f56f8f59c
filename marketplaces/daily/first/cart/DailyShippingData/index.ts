export { DailyShippingData } from "./DailyShippingData";
