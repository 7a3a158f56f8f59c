export {
  ShipmentTrackingScreen as default,
  type ShipmentTrackingScreenProps,
} from "./ShipmentTrackingScreen";
