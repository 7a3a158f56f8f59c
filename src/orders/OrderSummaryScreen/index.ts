export { OrderSummaryScreen as default, type OrderSummaryScreenProps } from "./OrderSummaryScreen";
