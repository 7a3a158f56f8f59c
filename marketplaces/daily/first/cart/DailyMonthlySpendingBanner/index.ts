export { DailyMonthlySpendingBanner } from "./DailyMonthlySpendingBanner";
