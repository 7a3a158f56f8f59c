export { TradeInDevice, type TradeInDeviceProps } from "./TradeInDevice";
