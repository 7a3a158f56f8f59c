export { TradeInAssistant as default, type TradeInAssistantProps } from "./TradeInAssistant";
