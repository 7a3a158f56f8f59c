export { TradeInScreen as default, type TradeInScreenProps } from "./TradeInScreen";
