export { TradeInBanner, type TradeInBannerProps } from "./TradeInBanner";
export { TradeInTag } from "./TradeInTag";
