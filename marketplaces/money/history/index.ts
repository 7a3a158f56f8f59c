export { MoneyHistoryScreen as default, type MoneyHistoryScreenProps } from "./MoneyHistoryScreen";
