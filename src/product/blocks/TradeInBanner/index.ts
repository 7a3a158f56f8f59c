export { TradeInBanner, type TradeInBannerProps } from "./TradeInBanner";
