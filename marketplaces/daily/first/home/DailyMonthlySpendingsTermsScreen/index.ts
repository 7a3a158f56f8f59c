export { DailyMonthlySpendingsTermsScreen as default } from "./DailyMonthlySpendingsTermsScreen";
