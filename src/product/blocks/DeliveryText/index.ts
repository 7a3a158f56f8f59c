export { DeliveryText, type DeliveryTextProps } from "./DeliveryText";
