export { DailyMonthlySpendingsScreen as default } from "./DailyMonthlySpendingsScreen";
