export {
  ShipmentRescheduleScreen as default,
  type ShipmentRescheduleScreenProps,
} from "./ShipmentRescheduleScreen";
