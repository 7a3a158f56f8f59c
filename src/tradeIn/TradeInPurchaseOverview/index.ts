export { TradeInPurchaseOverview } from "./TradeInPurchaseOverview";
