export { FastDeliveryButton } from "./FastDeliveryButton";
