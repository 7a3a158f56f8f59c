export { DailyShippingPreferences } from "./DailyShippingPreferences";
