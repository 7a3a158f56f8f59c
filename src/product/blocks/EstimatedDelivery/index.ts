export { EstimatedDelivery, type EstimatedDeliveryProps } from "./EstimatedDelivery";
